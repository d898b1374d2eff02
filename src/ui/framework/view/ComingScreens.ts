import { loadRest } from '@/core/start/featureDownload';
import { LoginParams } from '@/core/start/LoginParams';
import { LastTap } from '@/layer/touch/LastTap';
import type { UIComponent } from '@/layer/tree/UIComponent';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import type { ViewMgr } from './ViewMgr';
import { findView } from './viewRegistry';

/** Says which screens are closed together. */
export type Closing = (screen: { readonly viewName: string; readonly home: UIComponent }) => boolean;

/** What was closed since a screen was asked for: only its code tells whether it was among that. */
interface Opening {
  readonly data: unknown;
  readonly closings: Closing[];
}

/** Screens that were asked for before their code had come. */
export class ComingScreens {
  /** The player waits for one of them. */
  isHurrying = false;
  #openings = new Map<number, Opening>();

  constructor(private readonly views: ViewMgr) {}

  add(id: number, data: unknown): void {
    this.#openings.set(id, { data, closings: [] });
    // What opens by itself leaves the line to the home that the player waits for.
    if (LastTap.gInst().isNow || !LoginParams.gInst().isEnterGame) void this.#hurry();
  }

  async #hurry(): Promise<void> {
    this.isHurrying = true;
    this.views.open(UIConstEnum.load_ui);
    try {
      await loadRest();
    } catch {
      this.views.open(UIConstEnum.loginMaintainServer, '下载游戏资源失败，请检查网络后重试');
    }
    this.isHurrying = false;
  }

  /** Any closing in the meantime takes an opening back. */
  close(id: number): void {
    this.#openings.delete(id);
  }

  closeWhere(closing: Closing): void {
    for (const { closings } of this.#openings.values()) closings.push(closing);
  }

  /** The code of every screen has come. */
  openAll(): void {
    const openings = [...this.#openings];
    if (!openings.length) return;
    this.#openings.clear();
    this.views.close(UIConstEnum.load_ui);
    for (const [id, { data, closings }] of openings)
      if (!this.#isClosed(id, closings)) this.views.open(id, data);
  }

  #isClosed(id: number, closings: readonly Closing[]): boolean {
    const view = findView(id);
    const screen = view && { viewName: view.viewName, home: this.views.layers.get(view.layer) };
    return screen !== undefined && closings.some((closing) => closing(screen));
  }
}
