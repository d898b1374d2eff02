/*
 * Keeps the offered packs by giftId, and the two city icons and any open view in step with them.
 * The SC_ handlers take over what the server sends, and checkTimer drops what has run out. Each
 * change to giftData ends in #tell, which sets the icons and then sends timeLimited_update. The
 * views take their list from aliveGifts when they open, and clear the new pack of their kind when
 * they close.
 */
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { ServerTime } from '@/core/time/ServerTime';
import type { ScheduleEntry } from '@/layer/time/Scheduler';
import type { Of } from '@/protocol/message';
import { Config } from '@/tables/Config';
import { withRows } from '@/tables/withRows';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import type * as messages from './TimeLimited.messages';

declare module '@/layer/classes' {
  interface Classes {
    TimeLimitedCtrl: typeof TimeLimitedCtrl;
  }
}

type Gift = messages.LtGiftInfo;

const { timeLimited, wakeUpLimited } = UIConstEnum;

/** Keeps the packs that the server offers for a time, of both kinds. */
@controller
export class TimeLimitedCtrl extends CtrlBase<typeof messages> {
  /** In the order in which they have come. */
  readonly giftData = new Map<number, Gift>();
  /** The latest of each kind that the player hasn't seen. */
  newGift: Gift | null = null;
  newWakeUpGift: Gift | null = null;
  tickTimer: ScheduleEntry | undefined;

  SC_10180({ giftInfo }: Of<typeof messages.SC_10180>): void {
    // Adds to what is known: packs that the list leaves out stay. It marks none as new; only
    // SC_10186 does that.
    for (const [gift] of withRows(giftInfo, Config.B_116, ({ giftId }) => giftId))
      this.giftData.set(gift.giftId, gift);
    // The list can come again, as after a lost line, and without this each one would leave another
    // timer running.
    SchedulerManager.gInst().unschedule(this.tickTimer);
    // Run at once, so packs that ran out in the meantime are gone before the icons are set.
    this.checkTimer();
    this.tickTimer = SchedulerManager.gInst().schedule(() => this.checkTimer(), 1);
    this.#tell();
  }

  SC_10182({ giftId, buyNum }: Of<typeof messages.SC_10182>): void {
    // For a pack that isn't known, the number goes into an empty object and is dropped.
    Object.assign(this.giftData.get(giftId) ?? {}, { buyNum });
    this.#tell();
  }

  SC_10184({ giftId }: Of<typeof messages.SC_10184>): void {
    for (const id of giftId) this.giftData.delete(id);
    this.#tell();
  }

  SC_10186(gift: Gift): void {
    const { giftId, buyNum, endTime } = gift;
    const known = this.giftData.get(giftId);
    // Without a row in the table there is no limit, text or reward to show, so the pack is
    // ignored.
    if (!Config.B_116[giftId]) return;
    // Changed in place, which keeps its position in the order and reaches the lists that open
    // views hold. It isn't marked as new a second time.
    if (known) Object.assign(known, { buyNum, endTime });
    else {
      this.giftData.set(giftId, gift);
      if (isWakeUp(gift)) this.newWakeUpGift = gift;
      else this.newGift = gift;
    }
    this.#tell();
  }

  /** Those of a kind that can still be bought. */
  aliveGifts(ofWakeUp: boolean): Gift[] {
    const { serverTime } = ServerTime.gInst();
    // A pack whose endTime is exactly now is no longer alive, although checkTimer keeps it until
    // the time has passed.
    return this.#unsold(ofWakeUp).filter(({ endTime }) => endTime > serverTime);
  }

  isShowEntry(): boolean {
    return this.aliveGifts(false).length > 0;
  }

  isShowWakeUpGiftEntry(): boolean {
    return this.aliveGifts(true).length > 0;
  }

  getTimeMinTime(): number {
    return earliest(this.#unsold(false));
  }

  getWakeUpMinTime(): number {
    return earliest(this.#unsold(true));
  }

  setEntryShow(): void {
    // The icon runs until the first of its packs ends; when that one is dropped, #tell gives it
    // the next time.
    showIcon(timeLimited, this.isShowEntry(), this.getTimeMinTime());
    showIcon(wakeUpLimited, this.isShowWakeUpGiftEntry(), this.getWakeUpMinTime());
  }

  checkTimer(): void {
    const { serverTime } = ServerTime.gInst();
    // Walks a copy, so neither the deletion nor a listener that #tell calls can disturb the loop.
    for (const { giftId, endTime } of [...this.giftData.values()]) {
      if (endTime >= serverTime) continue;
      this.giftData.delete(giftId);
      this.#tell();
    }
  }

  cleanGift(): void {
    this.newGift = null;
  }

  cleanWakeUpGift(): void {
    this.newWakeUpGift = null;
  }

  #unsold(ofWakeUp: boolean): Gift[] {
    // A pack without a row has a limit of 0, and so never counts as unsold.
    return [...this.giftData.values()].filter(
      (gift) => isWakeUp(gift) === ofWakeUp && gift.buyNum < (Config.B_116[gift.giftId]?.limit ?? 0),
    );
  }

  #tell(): void {
    this.setEntryShow();
    this.notifyGlobal(MsgType.timeLimited_update);
  }
}

const isWakeUp = ({ giftId }: Gift) => Config.B_116[giftId]?.wake_up === 1;

function earliest(gifts: readonly Gift[]): number {
  // Math.min of nothing would be Infinity, so an empty list gives 0.
  return gifts.length ? Math.min(...gifts.map(({ endTime }) => endTime)) : 0;
}

/** An icon that stands already takes the new time. */
function showIcon(sysId: number, isOn: boolean, endTime: number): void {
  const activities = CustomActCtrl.gInst();
  if (isOn) activities.addCityIcon({ sysId, startTime: 0, endTime });
  else activities.deleteCityIcon(sysId);
}
