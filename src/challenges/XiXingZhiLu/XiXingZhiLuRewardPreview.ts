/*
 * Has two pages: the node rewards of the difficulty given to `open`, and the daily reward with its
 * growth from stage to stage. Both are drawn from `XiXingZhiLuVo`; a claim goes out through
 * `XiXingZhiLuCtrl`, and its answer comes back as an event that redraws the part concerned. The
 * daily page follows the player's own difficulty, which can differ from the one on the node page.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import type { UIList } from '@/layer/list/UIList';
import { Config } from '@/tables/Config';
import type { GoodsList } from '@/tables/GoodsList';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { claimState } from '@/ui/widgets/items/claimState';
import { ClaimState, type GridComStatue } from '@/ui/widgets/items/GridComStatue';
import { XiXingZhiLuCtrl } from './XiXingZhiLuCtrl';
import { XiXingZhiLuVo } from './XiXingZhiLuVo';
import type * as XiXingZhilu from './XiXingZhilu.pkg';

const WHITE_HORSE = 403_020;

/** What the nodes of a difficulty bring, and what a day brings. */
@OrvaneViewReg(UIConstEnum.XiXingZhiLuRewardPre, LayerType.tipsLayer)
export class XiXingZhiLuRewardPreview extends component<typeof XiXingZhilu.XiXingZhiLuRewardPreview>(
  'XiXingZhilu',
  'XiXingZhiLuRewardPreview',
) {
  /**
   * The difficulty on the node page. `open` has to set it before `#drawNodes`, which reads it for
   * the list and for the red dot.
   */
  kunnanId = 1;

  override onConstruct(): void {
    this.btn_meire.onClick(this.#drawDays, this);
    this.img_touch.onClick(() => {
      // Sends nothing once today's reward is taken. Before the first stage is passed the request
      // does go out, and the zone refuses it.
      if (!XiXingZhiLuVo.gInst().XiXingzhiluInfo.dailyReward) XiXingZhiLuCtrl.gInst().CS20011();
    });
  }

  open(difficulty: number): void {
    this.spineComp.setLiHui({ id: WHITE_HORSE });
    this.kunnanId = difficulty;
    this.c1.selectedPage = 'nodes';
    this.#drawNodes();
  }

  refresh(): void {
    this.#drawNodes();
    if (this.c1.selectedPage !== 'nodes') this.#drawDays();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.xxzlshoutongReward_up, this.#drawNodes, this);
    // SC_20000 raises this event as well, so a new day brings the button back while the screen is
    // open.
    GameWorld.control.register(on, MsgType.xixizhiluMeireReaward_up, this.#drawToday, this);
    ReddotMgr.registerEvent(on, ReddotEnum.xixizhiluRed_meiReRed, this.btn_meire.redImg);
  }

  /** Those first that can be claimed. */
  #drawNodes(): void {
    const road = XiXingZhiLuVo.gInst();
    const stages = (road.difficultyleve[this.kunnanId] ?? []).map((id) => {
      return { id, state: road.getBoshuRewardState(id) };
    });
    // Equal states give 0, and the smaller id then decides: ids 3 and 2 in state 0 and id 1 in
    // state 2 come out as 2, 3, 1.
    const sorted = stages.toSorted((a, b) => a.state.stage - b.state.stage || a.id - b.id);
    this.list_shoutong.show(sorted, (row, { id, state }) => row.setData(id, state));
    this.btn_shoutong.redImg.visible = road.isModulOpen(this.kunnanId) && road.hasNodeReward(this.kunnanId);
  }

  /** Of the difficulty in which the player walks. */
  #drawDays(): void {
    const road = XiXingZhiLuVo.gInst();
    const stages = road.difficultyleve[road.getDifficultyLevelByBoshuId()] ?? [];
    const own = road.getGuankaIdByBoshuIdForMe();
    this.list_meirereward.show(stages, (row, id) => row.setData(id, id === own));
    const place = stages.indexOf(own);
    // `indexOf` gives -1 when the player's stage is not among these, and the list then stays where
    // it is.
    if (place >= 0) this.list_meirereward.scrollTo(place);
    this.#drawToday();
    this.#drawNext(stages.length);
  }

  #drawToday(): void {
    const road = XiXingZhiLuVo.gInst();
    const isReached = road.isPassFirstGuanka();
    // A taken reward counts only once the first stage is passed; until then the state is built
    // from false and false.
    const state = claimState(isReached && !!road.XiXingzhiluInfo.dailyReward, isReached);
    showGoods(this.list_meirereward0, Config.xxzl_216[road.getGuankaIdByBoshuId()]?.reward, state);
    this.img_touch.enabled = state !== ClaimState.Taken;
    this.img_touch.title = state === ClaimState.Taken ? '已领取' : '领 取';
  }

  #drawNext(stages: number): void {
    const { id, gk } = Config.xxzl_216[XiXingZhiLuVo.gInst().getGuankaIdByBoshuId()] ?? { id: 0, gk: 0 };
    // Relies on stage ids being consecutive within a difficulty. Of 10 stages, `gk` 9 leads to the
    // row after it, while `gk` 10 gives no next one and shows the closing text. With no current
    // row, the zeros lead to stage 1.
    const next = gk < stages ? Config.xxzl_216[id + 1] : undefined;
    this.list_meirereward1.visible = next !== undefined;
    this.txt_tongguan.visible = !next;
    showGoods(this.list_meirereward1, next?.reward);
  }
}

/**
 * Missing goods become an empty list, which clears the cells of an earlier draw. `#drawNext`
 * passes no state, as the next reward cannot be claimed yet.
 */
function showGoods(list: UIList<GridComStatue>, goods: GoodsList = [], state = ClaimState.Idle): void {
  list.show(CommonUtils.makeItemListArr(goods), (cell, item) => cell.setData(item, state));
}
