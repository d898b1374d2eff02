import { findInstance } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { NoticeButton } from '@/ui/widgets/buttons/NoticeButton';
import type * as Common from './Common.pkg';
import { type GreatEvent, greatEvents } from './greatEvents';

const SECONDS_EACH = 3;

/** The great events, one after the other. */
export class MainBigActIcon extends component<typeof Common.MainBigActIcon, NoticeButton>(
  'Common',
  'MainBigActIcon',
  NoticeButton,
) {
  #events: readonly GreatEvent[] = [];
  #index = 0;
  #seconds = 0;
  #picture = '';
  #effect = 0;

  override onConstruct(): void {
    this.onClick(() => this.#event?.open());
  }

  setData(): void {
    this.#events = greatEvents();
    this.#index = 0;
    this.#seconds = 0;
    this.visible = true;
    this.list.numItems = this.#events.length;
    this.list.visible = this.#events.length > 1;
    this.#draw();
  }

  /** Told every second how long the opening celebration lasts. */
  setTime(text: string): void {
    this.timeLb.text = text;
    this.#seconds = (this.#seconds + 1) % SECONDS_EACH;
    if (this.#seconds === 0) this.#index = (this.#index + 1) % this.#events.length;
    this.#draw();
  }

  /** Told every second how long the great fish stays. */
  setTimeNorthFish(text: string): void {
    this.#draw();
    if (this.#event?.entry === UIConstEnum.north_fish_main) this.timeLb.text = text;
  }

  get #event(): GreatEvent | undefined {
    return this.#events[this.#index];
  }

  /** It comes every second: what stays is not loaded again, or its effect would never get far. */
  #draw(): void {
    if (!this.#event) return;
    const { system, entry, looks } = this.#event;
    const spirit = findInstance('XianDingYuanShenCtrl');
    if (spirit) spirit.isXinading = system === UIConstEnum.XianDingYuanShen;
    this.title = Config.xitong_204[entry]?.name ?? '';
    ReddotMgr.registerEvent(true, entry, this.redImg);
    this.list.selectedIndex = this.#index;
    const { picture, effect } = looks();
    if (picture !== this.#picture) CommonManager.setMainIcon(this.iconBt, picture);
    this.#picture = picture;
    this.#playAlone(effect);
  }

  /** Among several it would begin anew at every turn. */
  #playAlone(effect: number): void {
    this.effComp.visible = this.#events.length === 1;
    if (!this.effComp.visible || effect === this.#effect) return;
    this.effComp.setUIEff(effect);
    this.#effect = effect;
  }
}
