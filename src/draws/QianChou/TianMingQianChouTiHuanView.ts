import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { FiveQianChouTiHuanView } from './FiveQianChouTiHuanView';

/** The same for the events that the server announces. */
@OrvaneViewReg(UIConstEnum.TianMingQianChou_TiHuan, LayerType.tipsLayer)
@OrvaneViewReg(UIConstEnum.FuYunQianChou_TiHuan, LayerType.tipsLayer)
export class TianMingQianChouTiHuanView extends FiveQianChouTiHuanView {}
