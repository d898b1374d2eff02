import { EverySecond } from '@/core/time/EverySecond';
import type { UIList } from '@/layer/list/UIList';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import type { Mode } from './modes';
import type { YiJieItem } from './YiJieItem';

/** The cards of a page of the hub, whose times run while it is open. */
export class ModeCards {
  readonly #everySecond = new EverySecond(() => this.#showTimes());

  constructor(
    private readonly list: UIList<YiJieItem>,
    private readonly modes: readonly Mode[],
    /** More than there are modes: the others announce more to come. */
    private readonly count = modes.length,
  ) {}

  /** A page that is shown already opens again. */
  open(): void {
    this.close();
    const places = Array.from({ length: this.count }, (_, index) => this.modes[index]);
    this.list.show(places, (card, mode, index) => card.setData(mode, index));
    this.#everySecond.start();
  }

  refresh(): void {
    for (const card of this.#cards) card.refresh();
  }

  close(): void {
    this.#everySecond.stop();
    for (const card of this.#cards) card.t0.stop();
  }

  registerEvent(on: boolean): void {
    this.modes.forEach(({ dot }, index) => {
      if (dot) ReddotMgr.registerEvent(on, dot, this.list.rowAt(index)?.redImg);
    });
  }

  #showTimes(): void {
    for (const card of this.#cards) card.showTime();
  }

  get #cards(): YiJieItem[] {
    return this.list.children as YiJieItem[];
  }
}
