/*
 * Draws both monthly cards from the table and the controller's data, and sends taps on to the
 * controller or the recharge view. It draws once on opening and again on each yueka_update. Card
 * ids run from 1 and places from 0, so place + 1 is the id throughout.
 */
import { panel } from '@/activities/container/panel';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { DAY } from '@/core/time/duration';
import { ServerTime } from '@/core/time/ServerTime';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as YueKa from './YueKa.pkg';
import { YueKaCtrl } from './YueKaCtrl';

const PLACES = [0, 1] as const;
const [RABBIT, TOAD] = [404350, 601004];
/**
 * Applied with a minus sign across, which mirrors the figure.
 */
const TOAD_SCALE = 1.6;

/** Two cards that what one pays makes active; each gives something every day of its month. */
@panel(UIConstEnum.yue_ka)
export class YueKaView extends component<typeof YueKa.YueKaView>('YueKa', 'YueKaView') {
  override onConstruct(): void {
    for (const place of PLACES) {
      this[`claimBtn${place}` as const].onClick(() => YueKaCtrl.gInst().CS_31201(place + 1));
      this[`goBtn${place}` as const].onClick(() => ViewMgr.open(UIConstEnum.recharge_main));
    }
  }

  open(): void {
    CommonManager.setBg(this.bg, 'yueka');
    this.rabbit.setData({ id: RABBIT });
    this.toad.setLiHui({ id: TOAD, scaleX: -TOAD_SCALE, scaleY: TOAD_SCALE });
    // Cards may have arrived before the view was opened, so it doesn't wait for an update.
    this.#draw();
  }

  close(): void {
    this.rabbit.clearData();
    this.toad.clearData();
  }

  registerEvent(on: boolean): void {
    // The same method and owner are passed for on and off, so that the handler can be found again.
    GameWorld.control.register(on, MsgType.yueka_update, this.#draw, this);
  }

  #draw(): void {
    for (const place of PLACES) this.#drawCard(place);
  }

  #drawCard(place: (typeof PLACES)[number]): void {
    const { reward, ljkl, lcje } = rowIn(Config.yueka_233, place + 1);
    const card = YueKaCtrl.gInst().cardData.get(place + 1);
    // A card not yet received counts as ended at 0, which makes this negative and the state
    // inactive.
    const secondsLeft = (card?.endTime ?? 0) - ServerTime.gInst().serverTime;
    const bar = this[`bar${place}` as const];
    this[`dailyGrid${place}` as const].setData(CommonUtils.makeItemListArr(reward)[0]);
    this[`onceGrid${place}` as const].setData(CommonUtils.makeItemListArr(ljkl)[0]);
    // The end is checked before the claim, so a card that ran out is inactive even if today's
    // reward was claimed.
    this[`stateCtrl${place}` as const].selectedPage =
      secondsLeft <= 0 ? 'inactive' : card?.reward ? 'claimed' : 'ready';
    // Whole days, rounded down: 23.5 days read as 23. The label is hidden on the inactive page,
    // where the number would be negative.
    this[`daysLb${place}` as const].text = `剩余天数：${Math.floor(secondsLeft / DAY)}天`;
    this[`claimBtn${place}` as const].checkNotice = true;
    bar.max = lcje;
    bar.value = card?.charge ?? 0;
  }
}
