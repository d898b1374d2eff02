/*
 * Shows the last champion with four more players, and leads on to the bracket, rewards, formation
 * and rules. Opening draws whatever hall the controller already holds and then sends a request;
 * the update event hands a hall to the same drawing method, which keeps it for the click handlers.
 * Whether the player has worshipped is not read from that hall but from the controller, so it has
 * an event and a page switch of its own.
 */
import { zoneMark } from '@/arenas/Ladder/zoneMark';
import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenViewState } from '@/battle/BuZhen/BuzhenViewState';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { DateUtil } from '@/core/time/DateUtil';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { openBracket } from './openBracket';
import { TournamentState } from './TournamentState';
import type { SC_10378 } from './WanJieBaZhu.messages';
import type * as WanJieBaZhu from './WanJieBaZhu.pkg';
import { BracketPage, WanJieBaZhuCtrl } from './WanJieBaZhuCtrl';

export const RULES = 3201;
const FRIDAY = 5;
const NOBODY = 0;
/**
 * A key in the table of constants, not a model id: the value found under it is the model that
 * stands in while there is no champion.
 */
const VACANT = 212_413;
/** As large as it stands in the hall. */
const SCALE = 2.3;

const store = () => WanJieBaZhuCtrl.gInst();

/** The hall of the last champion, whom everybody can worship. */
@OrvaneViewReg(UIConstEnum.wanjiebazhu)
export class WanJieBaZhuView extends component<typeof WanJieBaZhu.WanJieBaZhuView>(
  'WanJieBaZhu',
  'WanJieBaZhuView',
) {
  /**
   * Null until the first draw. The handlers read it when clicked, so they act on the hall drawn
   * last.
   */
  #hall: SC_10378 | null = null;

  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'wanjiebazhuBg');
    this.rewardBtn.onClick(() => ViewMgr.open(UIConstEnum.wanjiebazhu_reward));
    this.helpBtn.onClick(() => RuleView.showRule(RULES));
    this.bazhuBtn.onClick(this.#showBracket, this);
    this.moBtn.onClick(() => store().CS_10385());
    this.searchBtn.onClick(() => {
      // Nothing is sent before the first draw or while the champion's role id is 0.
      if (this.#hall?.topRoleId) RoleCtrl.gInst().CS_191(this.#hall.topRoleId, this.#hall.topZoneid);
    });
    this.buzhenBtn.onClick(() =>
      BuzhenCtrl.gInst().openBuzhenViewByType({
        buzhenType: BuzhenType.wanjiebazhu,
        deploymentStatus: BuzhenViewState.default,
        skipArray: false,
      }),
    );
  }

  open(): void {
    const { SC_10378Data } = store();
    // Without a stored hall the champion's part stays undrawn until the update event brings one.
    if (SC_10378Data) this.#draw(SC_10378Data);
    this.timeLb.title = `下次开启时间：${DateUtil.getNextWeekDayDateOnly(FRIDAY)} 10:00`;
    store().CS_10377();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.wanjiebazhu_update, this.#draw, this);
    GameWorld.control.register(on, MsgType.wanjiebazhu_mobai_update, this.#showWorship, this);
    ReddotMgr.registerEvent(on, ReddotEnum.wanjiebazhu_mobai, this.moBtn.redImg);
  }

  #draw(hall: SC_10378): void {
    this.#hall = hall;
    // A role id of 0 stands for no champion, and every branch below follows from this one test.
    const hasChampion = hall.topRoleId > 0;
    this.c1.selectedPage = hasChampion ? 'champion' : 'none';
    this.nameLb.text = hasChampion ? `${zoneMark(hall.topZoneid)}${hall.topName}` : '虚位以待';
    this.powerLb.text = StringUtil.convertNumber(hall.topStrength, 0);
    this.rankLb.text = `本次战区排名：${hall.zoneRank}`;
    if (hasChampion) {
      const owner = { playerId: hall.topRoleId, zoneId: hall.topZoneid };
      this.head.setData(hall.topIcon, hall.topFrame, hall.topLev, owner);
      this.roleSpine.setSetting({ id: hall.topModel });
    } else {
      this.head.setIcon(NOBODY);
      this.roleSpine.setModel({ id: CommonUtils.getConstNum(VACANT) });
    }
    this.roleSpine.setScale(SCALE, SCALE);
    // The places are fixed at four. With two entries in playerInfo, item2 and item3 are given
    // undefined.
    for (const [index, item] of [this.item0, this.item1, this.item2, this.item3].entries())
      item.setData(hall.playerInfo[index]);
    // A redraw has to refresh this as well, since the worship state lives in the controller.
    this.#showWorship();
  }

  #showWorship(): void {
    this.c2.selectedPage = store().worship ? 'worshipped' : 'open';
  }

  #showBracket(): void {
    const { status } = store();
    // Groups opens the group page; any other status that gets past this test, Over included, opens
    // the finals.
    if (!this.#hall?.topRoleId || status === TournamentState.Announced)
      ViewMgr.gInst().showTips('无上期比赛数据');
    else openBracket(status === TournamentState.Groups ? BracketPage.Groups : BracketPage.Finals);
  }
}
