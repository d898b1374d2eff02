import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { FiveQianChouShowCardView } from './FiveQianChouShowCardView';

/** The same for the events that the server announces. */
@OrvaneViewReg(UIConstEnum.TianMingQianChou_ShowCard, LayerType.tipsLayer)
@OrvaneViewReg(UIConstEnum.FuYunQianChou_ShowCard, LayerType.tipsLayer)
export class TianMingQianChouShowCardView extends FiveQianChouShowCardView {}
