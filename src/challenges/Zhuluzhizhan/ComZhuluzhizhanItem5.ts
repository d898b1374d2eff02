/*
 * Shows a stage that lacks stars, with a button to challenge it again. `setData` keeps the stage
 * in a field, and the click, wired once, reads it there.
 */
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { ChallengeStateEnum } from './ChallengeStateEnum';
import { challengeStage } from './challengeStage';
import type * as Zhuluzhizhan from './Zhuluzhizhan.pkg';
import { ZhuluzhizhanVo } from './ZhuluzhizhanVo';

/** A stage that lacks stars. */
export class ComZhuluzhizhanItem5 extends component<typeof Zhuluzhizhan.ComZhuluzhizhanItem5>(
  'Zhuluzhizhan',
  'ComZhuluzhizhanItem5',
) {
  #stage = 0;

  override onConstruct(): void {
    this.btn_qiangwang.onClick(this.#challenge, this);
  }

  setData(stage: number): void {
    this.#stage = stage;
    const { zj, gk } = rowIn(Config.zlzzgk_222, stage);
    // Chapter before stage: 2003 reads 2-3.
    this.txt_guanka.text = StringUtil.format1('关卡%s-%s', zj, gk);
    this.c1.selectedIndex = ZhuluzhizhanVo.gInst().getGuankaStar(stage);
  }

  #challenge(): void {
    ViewMgr.close(UIConstEnum.ZhuluzhizhanRewardPre);
    // Set before the challenge starts, so that whatever reads it from then on can tell going back
    // for stars from fighting on.
    ZhuluzhizhanVo.gInst().challengeState = ChallengeStateEnum.buxing;
    challengeStage(this.#stage);
  }
}
