import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { FiveQianChouTipsView } from './FiveQianChouTipsView';

/** The same for the events that the server announces. */
@OrvaneViewReg(UIConstEnum.TianMingQianChou_Tips, LayerType.tipsLayer)
@OrvaneViewReg(UIConstEnum.FuYunQianChou_Tips, LayerType.tipsLayer)
export class TianMingQianChouTipsView extends FiveQianChouTipsView {}
