import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { isBare } from '../City/isBare';
import { mostPoints } from '../Youli/mostPoints';
import { YouliCtrl } from '../Youli/YouliCtrl';
import type { MainLineChalView } from './MainLineChalView';

/** How many points for expeditions the player has, and how many he could have. */
export function showExpeditions({ youliGro, youliPro, youliLb, youli1Lb }: MainLineChalView): void {
  const { tourNum } = YouliCtrl.gInst();
  youliGro.visible = FuncOpenCtrl.gInst().isOpen(UIConstEnum.youli) && !isBare();
  youliPro.max = mostPoints();
  youliPro.value = tourNum;
  youli1Lb.text = tourNum;
  youliLb.text = `/${youliPro.max}`;
}
