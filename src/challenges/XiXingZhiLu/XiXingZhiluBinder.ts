/*
 * Hands the component classes of this feature to the binder under one name. The layouts import
 * such classes as types, which vanish when compiled, so they do not load them; the imports here
 * do. Loading also runs the decorators on the classes, such as the one that registers
 * XiXingZhiLuView under its id.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ComXiXingZhiLuAttr } from './ComXiXingZhiLuAttr';
import { ComXiXingZhiLuBuff } from './ComXiXingZhiLuBuff';
import { ComXiXingZhiLubuffItem } from './ComXiXingZhiLubuffItem';
import { ComXiXingZhiLuGuanka } from './ComXiXingZhiLuGuanka';
import { ComXiXingZhiLutuijian } from './ComXiXingZhiLutuijian';
import { ComXiXingZhiLuWarLingqu } from './ComXiXingZhiLuWarLingqu';
import { ComXiXingZhiLuyulan } from './ComXiXingZhiLuyulan';
import { ComXiXingZhiLuyulan1 } from './ComXiXingZhiLuyulan1';
import { ComXiXingZhiLuyulanItem } from './ComXiXingZhiLuyulanItem';
import { ComXiXingZhiLuzengyi } from './ComXiXingZhiLuzengyi';
import { ComXiXingzhiluBuffIcon } from './ComXiXingzhiluBuffIcon';
import { ComXiXingzhiluScorll } from './ComXiXingzhiluScorll';
import { RoadWalker } from './RoadWalker';
import { WaveNode } from './WaveNode';
import { XiXingZhiLuBuZhenCom } from './XiXingZhiLuBuZhenCom';
import { XiXingZhiLuGainpreview } from './XiXingZhiLuGainpreview';
import { XiXingZhiLuGainSelecView } from './XiXingZhiLuGainSelecView';
import { XiXingZhiLuJieSuanView } from './XiXingZhiLuJieSuanView';
import { XiXingZhiLuRecommendView } from './XiXingZhiLuRecommendView';
import { XiXingZhiLuRewardPreview } from './XiXingZhiLuRewardPreview';
import { XiXingZhiLuView } from './XiXingZhiLuView';
import { XiXingZhiLuWarCom } from './XiXingZhiLuWarCom';

/**
 * A new component needs its import and its entry. TypeScript may drop an import whose name is
 * never used as a value, and then the module would not be loaded from here at all. The entry is
 * that use.
 */
export const XiXingZhiluBinder = binder('XiXingZhiluBinder', [
  ComXiXingZhiLuAttr,
  ComXiXingZhiLuBuff,
  ComXiXingZhiLubuffItem,
  ComXiXingZhiLuGuanka,
  ComXiXingZhiLutuijian,
  ComXiXingZhiLuWarLingqu,
  ComXiXingZhiLuyulan,
  ComXiXingZhiLuyulan1,
  ComXiXingZhiLuyulanItem,
  ComXiXingZhiLuzengyi,
  ComXiXingzhiluBuffIcon,
  ComXiXingzhiluScorll,
  RoadWalker,
  WaveNode,
  XiXingZhiLuBuZhenCom,
  XiXingZhiLuGainpreview,
  XiXingZhiLuGainSelecView,
  XiXingZhiLuJieSuanView,
  XiXingZhiLuRecommendView,
  XiXingZhiLuRewardPreview,
  XiXingZhiLuView,
  XiXingZhiLuWarCom,
]);
