/*
 * Shows two pages: the tiers of the daily reward, measured by yesterday's stars, and the chapters
 * with stages that can still gain stars. Both are drawn from ZhuluzhizhanVo and the tables. The
 * first is drawn again when the daily reward has been collected, the second when a chapter is
 * folded or unfolded.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { Config, type Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { TierState } from './TierState';
import type * as Zhuluzhizhan from './Zhuluzhizhan.pkg';
import { Progress, ZhuluzhizhanVo } from './ZhuluzhizhanVo';

/**
 * How many tiers not yet earned are listed after the earned ones.
 */
const TIERS_AHEAD = 10;
const NONE = -1;

/** What yesterday's stars bring today, and the stages that still lack some. */
@OrvaneViewReg(UIConstEnum.ZhuluzhizhanRewardPre, LayerType.tipsLayer)
export class ZhuluzhizhanRewardPreView extends component<typeof Zhuluzhizhan.ZhuluzhizhanRewardPreView>(
  'Zhuluzhizhan',
  'ZhuluzhizhanRewardPreView',
) {
  /** The chapter whose stages are shown, by its row. */
  #expanded = NONE;

  override onConstruct(): void {
    this.btn_meirjiangl.onClick(this.#drawTiers, this);
    this.btn_buxing.onClick(this.#drawChapters, this);
  }

  /** 0 is the page of the daily reward. */
  open(page = 0): void {
    this.c1.selectedIndex = page ? 1 : 0;
    // The second page starts with its first chapter unfolded; the first page leaves the fold as it
    // was.
    if (page) this.#expanded = 0;
    this.refresh();
  }

  refresh(): void {
    this.#drawTiers();
    this.#drawChapters();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.zhuoluzhizhanMeireReward_update, this.#drawTiers, this);
    ReddotMgr.registerEvent(on, ReddotEnum.zhuoluzhizhan_meireRed, this.btn_meirjiangl.redImg);
  }

  #drawTiers(): void {
    const stars = ZhuluzhizhanVo.gInst().getZuoReStar();
    const tiers = Object.values(Config.zlmrjl_222);
    const earned = tiers.filter(({ zxs }) => zxs <= stars);
    // With 3 tiers earned, 13 rows are shown at most. Taking them from the front relies on the
    // tiers rising by zxs.
    const shown = tiers.slice(0, earned.length + TIERS_AHEAD);
    this.list_meir.show(shown, (row, tier) => row.setData(tier, stateOf(tier, earned)));
    // Brings the tier that pays into view. With none earned the index would be -1, so it is held
    // at 0.
    this.list_meir.scrollTo(Math.max(0, earned.length - 1));
  }

  #drawChapters(): void {
    const war = ZhuluzhizhanVo.gInst();
    // Stages that cannot be fought yet are left out, although they have no stars either.
    const isOpen = (stage: number) => war.getGuankaState(stage) !== Progress.Locked;
    const chapters = [...war.ConfigZhangjieInfo]
      .map(([chapter, stages]) => ({
        chapter,
        stages: stages.filter((stage) => isOpen(stage) && war.lacksStars(stage)),
      }))
      .filter(({ stages }) => stages.length);
    // The index is the place in this filtered list, not the number of the chapter. Once chapter 1
    // lacks nothing it drops out, and chapter 2 may become row 0.
    this.list_buxing.show(chapters, (row, { chapter, stages }, index) => {
      const isExpanded = index === this.#expanded;
      // A folded chapter keeps its row but gets no stages.
      row.setData(chapter, isExpanded ? stages : []);
      row.btn_xiala.selected = isExpanded;
      // A tap on the unfolded chapter folds it. As only one index is kept, unfolding another folds
      // the one before.
      row.btn_xiala.onClick(() => this.#expand(isExpanded ? NONE : index));
    });
  }

  #expand(index: number): void {
    this.#expanded = index;
    this.#drawChapters();
  }
}

/** Only the highest earned tier pays. */
function stateOf(tier: Row<'zlmrjl_222'>, earned: readonly Row<'zlmrjl_222'>[]): TierState {
  // The earned list holds the very same row objects as the table, so comparing by identity works.
  // With tiers at 10, 20 and 30 and 25 stars, 30 is ahead, 10 is passed and 20 is ready or
  // collected. If none is earned, all end here.
  if (!earned.includes(tier)) return TierState.Ahead;
  if (tier !== earned.at(-1)) return TierState.Passed;
  return ZhuluzhizhanVo.gInst().ZhuoluzhizhanInfo.dayRewarded === 1 ? TierState.Collected : TierState.Ready;
}
