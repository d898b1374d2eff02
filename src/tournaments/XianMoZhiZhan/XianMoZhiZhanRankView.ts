/*
 * Draws the season's ranking with the prize for each place, and the player's own standing below.
 * Opening requests the ranking and draws what XianMoZhiZhanVo has meanwhile. A ranking update
 * redraws everything, while a change of the war's general state only redraws the player's own
 * lines. The two buttons lead to the team list and to the player's team.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { fightType } from '@/core/server/fightType';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as XianMoZhiZhan from './XianMoZhiZhan.pkg';
import { XianMoZhiZhanCtrl } from './XianMoZhiZhanCtrl';
import { XianMoZhiZhanVo } from './XianMoZhiZhanVo';

const { XianMoZhiZhan_porch, XianMoZhiZhan_rank, XianMoZhiZhan_zudui, XianMoZhiZhan_cjzhudui } = UIConstEnum;
const LAST_NAMED = 10;
/** Below the first place; the last one stands for all behind it. */
const PLACES = [2, 3, 4, 5, 6, 7, 8, 9, 10, 11];

/** Who leads in the season, and what that brings. */
@OrvaneViewReg(XianMoZhiZhan_rank)
export class XianMoZhiZhanRankView extends component<typeof XianMoZhiZhan.XianMoZhiZhanRankView>(
  'XianMoZhiZhan',
  'XianMoZhiZhanRankView',
) {
  override onConstruct(): void {
    // The team list is opened through the war's main page, which is told by sysId which page to
    // show.
    this.btn_zudui.onClick(() => ViewMgr.open(XianMoZhiZhan_porch, { sysId: XianMoZhiZhan_zudui }));
    this.btn_cjdw.onClick(openTeam);
  }

  open(): void {
    XianMoZhiZhanCtrl.gInst().CG31627();
    CommonManager.setActivityBgUrl(this.img_topBg, 'xianMoZhizhanTopBg2');
    this.#draw();
  }

  registerEvent(on: boolean): void {
    const { control } = GameWorld;
    control.register(on, MsgType.xianmozhizhan_update, this.#showOwn, this);
    control.register(on, MsgType.xianmozhizhan_rank_update, this.#draw, this);
    // returnToTeam is a plain function that needs no view, hence no this argument.
    control.register(on, MsgType.mainlineGuajia_rewardViewClose, returnToTeam);
  }

  #draw(): void {
    const vo = XianMoZhiZhanVo.gInst();
    const prizes = vo.getRankRewardData();
    const [first] = prizes;
    const rewards = CommonUtils.makeItemListArr(first?.reward ?? []);
    this.list_oneReward.show(rewards, (cell, item) => cell.setData(item));
    this.com_topOne.setData(vo.getRankInfoByid(1), first?.tj);
    // Prizes count from 0 and places from 1, so place 2 takes prizes[1]. This relies on a prize
    // row for every place up to 11, because getRankRewardData leaves out places without one and
    // the later ones would move up.
    this.list_rank.show(PLACES, (row, rank) => row.setData(rank, vo.getRankInfoByid(rank), prizes[rank - 1]));
    this.#showOwn();
  }

  #showOwn(): void {
    const own = XianMoZhiZhanVo.gInst().getMyRankData();
    // Place 10 is shown as 10, while place 11 or no ranking at all gives 10+.
    const isNamed = own && own.rank <= LAST_NAMED;
    // The ranking entry comes first; a player without one gets the points of the general state, or
    // 0 before that has arrived. This is why xianmozhizhan_update redraws these lines.
    const points = own?.value ?? XianMoZhiZhanVo.gInst().XianMoZhiZhanInfo.point ?? 0;
    this.txt_myRank.text = StringUtil.format1('我的排名：%s', isNamed ? own.rank : `${LAST_NAMED}+`);
    this.txt_saijijifen.text = StringUtil.format1('赛季积分：%s', points);
  }
}

function openTeam(): void {
  if (fightType()) {
    ViewMgr.gInst().showTips('当前正在战斗中');
    return;
  }
  // A member of a team goes straight to the window; only a player without one asks for a new team
  // first.
  if (!XianMoZhiZhanVo.gInst().isInTeam) XianMoZhiZhanCtrl.gInst().CG31605();
  ViewMgr.open(XianMoZhiZhan_cjzhudui);
}

/** After a climb. */
function returnToTeam(): void {
  if (XianMoZhiZhanVo.gInst().isInTeam) ViewMgr.open(XianMoZhiZhan_cjzhudui);
}
