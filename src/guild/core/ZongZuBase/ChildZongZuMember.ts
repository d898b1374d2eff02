/*
 * Lists the guild's members and lets leaders act on those of lower standing, beside buttons for
 * leaving, inviting and recruiting. Opening draws at once from the data that the controller
 * already holds and then sends a request; later changes come in through `zongzu_update` and redraw
 * the list. The sorted copy in `#members` links a tapped row to its member, so it has to keep the
 * order of the rows shown. An open menu survives a redraw only if the same place still makes the
 * same offer.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { Handler } from '@/core/utils/Handler';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { CDController } from '@/ui/framework/helpers/CDController';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { ComMenu } from './ComMenu';
import { Constant } from './constants';
import { roomOf } from './showGrowth';
import type { MemberStruct } from './ZongZuBase.messages';
import type * as ZongZuBase from './ZongZuBase.pkg';
import { ZongZuBaseCtrl } from './ZongZuBaseCtrl';
import { leads, rankOf } from './ZongZuConst';
import type { ZongZuMemberItem } from './ZongZuMemberItem';

const COUNTING_DOWN = '招募(ss)';

/** Who belongs to the guild. */
export class ChildZongZuMember extends component<typeof ZongZuBase.ChildZongZuMember>(
  'ZongZuBase',
  'ChildZongZuMember',
) {
  #members: readonly MemberStruct[] = [];
  #menu: ComMenu | null = null;
  /** The row that the menu hangs on, and what it offers there. */
  #asked = { place: 0, offer: '' };

  override onConstruct(): void {
    this.list.on(UIEvent.CLICK_ITEM, this.#openMenu, this);
    this.leaveBt.on(UIEvent.CLICK, askToLeave);
    this.recruitBt.on(UIEvent.CLICK, this.#recruit, this);
    this.inviteBt.on(UIEvent.CLICK, () => ViewMgr.open(UIConstEnum.zongzu_yaoqing));
  }

  open(): void {
    this.refresh();
    // Without data the time counts as 0, the difference is negative and no countdown starts. With
    // 1000 against a server time of 940 the button counts down 60 seconds.
    const { nextRecruitTime = 0 } = ZongZuBaseCtrl.gInst().myData ?? {};
    this.#rest(nextRecruitTime - GlobalCtrl.gInst().serverTime);
  }

  refresh(): void {
    this.#draw();
    ZongZuBaseCtrl.gInst().CS_30051();
  }

  /** Who is removed from the guild needn't answer whether he wants to leave it. */
  close(): void {
    CDController.stopCDOnce(this.recruitBt);
    this.#menu?.hide();
    ViewMgr.close(UIConstEnum.com_alert);
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.zongzu_update, this.#draw, this);
  }

  #draw(): void {
    const { myData } = ZongZuBaseCtrl.gInst();
    if (!myData) return;
    const { memberList, union, personData } = myData;
    this.jobCtrl.selectedIndex = leads(personData.job) ? 0 : 1;
    this.countLb.text = `成员：${roomOf(memberList.length, union.level)}`;
    // Sorting works in place, so it is done on a copy and the controller's own list keeps its
    // order.
    this.#members = [...memberList].sort((a, b) => placeOf(b) - placeOf(a));
    this.list.show(this.#members, (row, member) => row.setData(member));
    // Another member may stand above it now.
    if (this.#offerAt(this.#asked.place).join() !== this.#asked.offer) this.#menu?.hide();
  }

  /**
   * A smaller `rankOf` means a higher standing. The menu opens for a leader on rows with a greater
   * value than his own; equals, and so his own row, are passed over.
   */
  #openMenu(row: ZongZuMemberItem): void {
    const place = this.list.indexOf(row);
    const offer = this.#offerAt(place);
    const [own, job] = offer;
    if (!leads(own) || rankOf(job) <= rankOf(own)) return;
    this.#menu ??= ComMenu.createInstance();
    this.#menu.setData(...offer);
    this.#menu.showBy(row);
    this.#asked = { place, offer: offer.join() };
  }

  /** What the menu of a row hangs on: the player's position, and whose row it is. */
  #offerAt(place: number): [own: number, job: number, member: number] {
    const { job = 0, info } = this.#members[place] ?? {};
    return [ZongZuBaseCtrl.gInst().myData?.personData.job ?? 0, job, info?.rid ?? 0];
  }

  /**
   * The countdown starts without waiting for an answer, whereas `open` works it out from
   * `nextRecruitTime`.
   */
  #recruit(): void {
    ZongZuBaseCtrl.gInst().CS_30031();
    this.#rest(CommonUtils.getConstNum(Constant.SecondsToRecruit));
  }

  #rest(seconds: number): void {
    if (seconds > 0) CDController.startCDOnce(this.recruitBt, seconds, false, COUNTING_DOWN);
  }
}

/** Who is there comes first, then who ranks higher. */
function placeOf({ job, lastLoginOut }: MemberStruct): number {
  // Someone present with rank 3 gets 997 and someone absent with rank 1 gets -1, so presence
  // outweighs rank as long as ranks stay far below 1000.
  return (lastLoginOut ? 0 : 1000) - rankOf(job);
}

function askToLeave(): void {
  const leave = () => ZongZuBaseCtrl.gInst().CS_30037(RoleCtrl.gInst().getRoleInfo()?.heroId ?? 0);
  CommonUtils.openComAlert({ text: '确认退出宗族？', onOK: Handler.create(null, leave) });
}
