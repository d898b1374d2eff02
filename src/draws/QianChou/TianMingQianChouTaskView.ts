import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { FiveQianChouTaskView } from './FiveQianChouTaskView';

/** The same for the events that the server announces. */
@OrvaneViewReg(UIConstEnum.TianMingQianChou_Task, LayerType.tipsLayer)
@OrvaneViewReg(UIConstEnum.FuYunQianChou_Task, LayerType.tipsLayer)
export class TianMingQianChouTaskView extends FiveQianChouTaskView {}
