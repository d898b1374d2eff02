import { DamageResult } from '@/battle/JieSuan/DamageResult';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as HunDunAct from '../HunDunAct.pkg';

/** A battle of the chaos trial is over. */
@OrvaneViewReg(UIConstEnum.hundun_trial_jiesuan, LayerType.tipsLayer)
export class HunDunShiLianWinView extends component<typeof HunDunAct.HunDunShiLianWinView, DamageResult>(
  'HunDunAct',
  'HunDunShiLianWinView',
  DamageResult,
) {}
