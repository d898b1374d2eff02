/*
 * Shows the outcome of a won stage and leads on to another battle. The details of the result
 * record supply the stage and the conditions met; the mode in the shared ZhuluzhizhanVo decides
 * what the second button does. In the ordinary mode it goes to the next stage of the war,
 * otherwise it repeats the stage until a battle brings all stars and then moves to another.
 */
import { detailsOf } from '@/battle/Fight/detailsOf';
import { closeResult } from '@/battle/JieSuan/closeResult';
import type { ResultRecord } from '@/battle/JieSuan/ResultRecord';
import { parseJson } from '@/core/utils/parseJson';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import type { UIObject } from '@/layer/tree/UIObject';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { listRewards } from '@/ui/widgets/rewards/touchableRewards';
import { ChallengeStateEnum } from './ChallengeStateEnum';
import { challengeStage } from './challengeStage';
import type * as Zhuluzhizhan from './Zhuluzhizhan.pkg';
import { MOST_STARS, NONE, ZhuluzhizhanVo } from './ZhuluzhizhanVo';

interface Fought {
  /** The stage. */
  readonly fid: number;
  /** A list of the conditions that were met, as a text. */
  readonly stars: string;
  /** 1 for the first victory. */
  readonly first: number;
}

/** A stage is won: its stars, and the way to the next battle of the same kind. */
@OrvaneViewReg(UIConstEnum.ZhuluzhizhanJiesuan)
export class ZhuluzhizhanJiesuanView extends component<typeof Zhuluzhizhan.ZhuluzhizhanJiesuanView>(
  'Zhuluzhizhan',
  'ZhuluzhizhanJiesuanView',
) {
  #stage = 0;
  #stars = 0;

  override onConstruct(): void {
    this.btn_sure.onClick(closeResult);
    this.btn_next.onClick(this.#goOn, this);
  }

  open({ data }: ResultRecord): void {
    const { fid = 0, stars = '', first } = detailsOf<Fought>(data);
    // The details hold this list as a JSON text of its own, so it is parsed a second time. A
    // result of null or undefined counts as no star.
    const met = (parseJson(stars) ?? []) as readonly number[];
    // An unknown stage gives 0-0 and empty lists instead of an error.
    const { zj = 0, gk = 0, sxtj = [], reward = [] } = Config.zlzzgk_222[fid] ?? {};
    // Stage and stars must be set before the title of btn_next is chosen below, as #repeats counts
    // the stars.
    this.#stage = fid;
    // Counts the conditions met in this battle, not those gathered over several.
    this.#stars = met.length;
    this.txt_desc.text = StringUtil.format1('涿鹿之战  %s-%s', zj, gk);
    this.list_xingxing.show(sxtj, (row, condition) => row.setData(condition, met.includes(condition)));
    this.c1.selectedPage = first === 1 ? 'first' : 'again';
    listRewards(this.rewardList1, CommonUtils.makeItemListArr(reward));
    this.btn_next.title = this.#repeats ? '再次挑战' : '下一关';
  }

  /** They pop in one after the other. */
  getAniNodes(): UIObject[] {
    const { txt_desc, list_xingxing, txt_desc1, rewardList1, btn_sure, btn_next } = this;
    return [txt_desc, list_xingxing, txt_desc1, rewardList1, btn_sure, btn_next];
  }

  /** Who has come back for stars stays until he has them all. */
  get #repeats(): boolean {
    // With two stars this holds when making up for stars and not in the ordinary mode; with three
    // it holds in neither.
    return !this.#fightsOn && this.#stars < MOST_STARS;
  }

  /**
   * The mode is set where the battle is begun, before the formation opens, and is still there when
   * the result comes.
   */
  get #fightsOn(): boolean {
    return ZhuluzhizhanVo.gInst().challengeState === ChallengeStateEnum.putong;
  }

  #goOn(): void {
    // Worked out at the tap and not in open, so it goes by the state that the war has then,
    // including a victory reported in the meantime.
    const next = this.#next;
    if (next === NONE) ViewMgr.gInst().showTips('已是最后一关');
    else challengeStage(next);
    // The result closes in either case, also when there is only the tip to show.
    closeResult();
  }

  get #next(): number {
    const war = ZhuluzhizhanVo.gInst();
    // Comes first, so a stage that still lacks stars wins over any other target.
    if (this.#repeats) return this.#stage;
    if (!this.#fightsOn) return war.getChallengeGuankaByJieSuan();
    // The check for the end is needed because getChallengeGuankaId keeps naming the last stage,
    // 12008, once everything is passed.
    return war.isMaxGuanka() ? NONE : war.getChallengeGuankaId();
  }
}
