/*
 * Runs the trial hub: the table pairs each place with the window it opens and the red dot it
 * shows. Clicks are bound once on construction, while background and gate light are set on opening
 * and the light is cleared on closing. Red dots are tied and untied by registerEvent.
 */
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { isDay } from '../City/isDay';
import type * as Trial from './Trial.pkg';

/** Each place with its sign, which do the same. */
const TRIALS = [
  { area: 'dailyTrialBtn', id: UIConstEnum.daily_trial, dot: ReddotEnum.trial_daily },
  { area: 'zhuxianBtn', id: UIConstEnum.zhuxianjianzhen, dot: ReddotEnum.zhuxian },
  { area: 'btn_xixingzhilu', id: UIConstEnum.XixingZhiluPutong, dot: ReddotEnum.xixizhiluRed },
  { area: 'btn_zhuolu', id: UIConstEnum.ZhuluzhizhanBase, dot: ReddotEnum.zhuoluzhizhanRed },
  { area: 'btn_fensheng', id: UIConstEnum.chuidiao_zhutian, dot: UIConstEnum.chuidiao_zhutian },
] as const;

/**
 * The effect that Trial.figures provides as 'UI/161'.
 */
const GATE_LIGHT = 161;

/** The hub of the trials. */
@OrvaneViewReg(UIConstEnum.trial, LayerType.towerLayer)
export class TrialMainView extends component<typeof Trial.TrialMainView>('Trial', 'TrialMainView') {
  override onConstruct(): void {
    for (const { area, id } of TRIALS) {
      // The second name is the sign's; `as const` on the table lets both be checked against the
      // layout.
      for (const button of [this[area], this[`${area}1`]]) button.onClick(() => ViewMgr.open(id));
    }
  }

  open(): void {
    // Day or night is read on each opening, so an open window keeps its picture.
    CommonManager.setBg(this.bg, isDay() ? 'trialMainBg' : 'trialMainBg1');
    this.spineComp.setUIEff(GATE_LIGHT);
  }

  close(): void {
    this.spineComp.clearSpineEff();
  }

  registerEvent(on: boolean): void {
    // The dot sits on the sign, not on the area. `on` is passed through, so the same pairs serve
    // for both adding and removing.
    for (const { area, dot } of TRIALS) ReddotMgr.registerEvent(on, dot, this[`${area}1`].redImg);
  }
}
