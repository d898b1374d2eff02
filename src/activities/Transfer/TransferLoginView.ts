/*
 * Shows the seven days, with the rewards of the chosen one below and a button to claim them. A tap
 * on a day goes through #select, which notes the day and redraws everything; a message from the
 * server redraws too and keeps the choice. The six small days are cells of a list, while the
 * seventh has children of its own on the page.
 */
import { panel } from '@/activities/container/panel';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { Config, type Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { showScenery } from '@/ui/widgets/frames/showScenery';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import type * as Transfer from './Transfer.pkg';
import { TransferCtrl } from './TransferCtrl';

/**
 * The day that is left out of the list and drawn large; it has to be the last in zddl_269.
 */
const LAST = 7;

/** Rewards for seven days on which a player who has moved here comes back. */
@panel(UIConstEnum.transfer_login)
export class TransferLoginView extends component<typeof Transfer.TransferLoginView>(
  'Transfer',
  'TransferLoginView',
) {
  #day = 1;

  override onConstruct(): void {
    this.kongBtn.onClick(() => this.#select(LAST));
    // Sends the bh of the row and not the day. The row is looked up at the tap, so it is the one
    // chosen by then.
    this.getBtn.onClick(() => TransferCtrl.gInst().CS_24021(this.#chosen?.bh ?? 0));
  }

  open(): void {
    showScenery(this, UIConstEnum.transfer_login);
    // Opens on the current day, held within 1 to 7: no count or 0 gives day 1, and day 12 gives
    // day 7.
    this.#select(Math.min(LAST, Math.max(1, TransferCtrl.gInst().loginDay ?? 1)));
  }

  refresh(): void {
    const days = Object.values(Config.zddl_269);
    this.list.show(
      days.filter(({ ts }) => ts !== LAST),
      (row, day) => row.setData(day, day.ts === this.#day, () => this.#select(day.ts)),
    );
    const last = days.find(({ ts }) => ts === LAST);
    if (last) this.#drawLast(last);
    this.#drawRewards();
  }

  close(): void {
    this.spineComp.clearData();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.transfer_login, this.refresh, this);
  }

  get #chosen(): Row<'zddl_269'> | undefined {
    return Object.values(Config.zddl_269).find(({ ts }) => ts === this.#day);
  }

  #select(day: number): void {
    this.#day = day;
    // The small cells mark themselves through their controller, so only the seventh day needs its
    // frame switched here.
    this.selectImg.visible = day === LAST;
    this.refresh();
  }

  #drawLast(day: Row<'zddl_269'>): void {
    const [item] = CommonUtils.makeItemListArr(day.reward);
    this.grid7.setData(item, TransferCtrl.gInst().dayState(day));
    this.name7Lb.text = item?.cfg?.name ?? '';
  }

  #drawRewards(): void {
    const day = this.#chosen;
    if (!day) return;
    const state = TransferCtrl.gInst().dayState(day);
    this.rewardList.show(CommonUtils.makeItemListArr(day.reward), (cell, item) => cell.setData(item));
    // Only a claimed day hides the button. A day still to come keeps it, but without the notice
    // that marks a ready one.
    this.c1.selectedPage = state === ClaimState.Taken ? 'claimed' : 'open';
    this.getBtn.checkNotice = state === ClaimState.Ready;
  }
}
