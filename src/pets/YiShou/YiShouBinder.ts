/*
 * Gathers the component classes of the pet screens, from whole views down to single grid items,
 * and hands them to binder as one named list. Importing a class also runs its module, so a
 * decorator such as the OrvaneViewReg on YiShouJiBanView does its work when this module loads.
 * YiShouCtrl opens its screens by their UIConstEnum ids and imports none of these classes, while
 * YiShouJiBanView imports YiShouCtrl. So the dependency runs from screen to controller, and the
 * classes are named here and not there.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ChildYiShouHeat } from './ChildYiShouHeat';
import { YiShoRebornSkin } from './evolution/YiShoRebornSkin';
import { YiShouJinHuaTxView } from './evolution/YiShouJinHuaTxView';
import { YiShouJinHuaView } from './evolution/YiShouJinHuaView';
import { BondCard } from './level/BondCard';
import { ChaosLink } from './level/ChaosLink';
import { ChildYiShouLevel } from './level/ChildYiShouLevel';
import { YiShouUpJieItem } from './level/YiShouUpJieItem';
import { YiShouUpJieSucc } from './level/YiShouUpJieSucc';
import { YiShouUpJieSuccItem } from './level/YiShouUpJieSuccItem';
import { YiShouUpJieView } from './level/YiShouUpJieView';
import { PotentialTier } from './potentials/PotentialTier';
import { YiShouPotentialSkin } from './potentials/YiShouPotentialSkin';
import { YsPotentialSkillItem } from './potentials/YsPotentialSkillItem';
import { SkillTalenItem } from './SkillTalenItem';
import { SkillTalentTips } from './SkillTalentTips';
import { ChaosStages } from './stars/ChaosStages';
import { ChildYiShouStar } from './stars/ChildYiShouStar';
import { StarCosts } from './stars/StarCosts';
import { YiShouStarGrid } from './stars/YiShouStarGrid';
import { YiShouUpStarSelect } from './stars/YiShouUpStarSelect';
import { YiShouUpStarSelectGrid } from './stars/YiShouUpStarSelectGrid';
import { YiShouUpStarSucc } from './stars/YiShouUpStarSucc';
import { YiShouUpStarSuccItem } from './stars/YiShouUpStarSuccItem';
import { YsActiveXianJieSucc } from './stars/YsActiveXianJieSucc';
import { YsActiveXianJieSuccItem } from './stars/YsActiveXianJieSuccItem';
import { YsAwakeTab } from './stars/YsAwakeTab';
import { TuJianView } from './TuJianView';
import { ViewYiShouData } from './ViewYiShouData';
import { YiShouAttrItem } from './YiShouAttrItem';
import { YiShouAttrTips } from './YiShouAttrTips';
import { YiShouJiBanView } from './YiShouJiBanView';
import { YiShouLevelBtn } from './YiShouLevelBtn';
import { YiShouProBar } from './YiShouProBar';
import { YiShouSelectComp } from './YiShouSelectComp';
import { YiShouView } from './YiShouView';

/**
 * Each class imported above stands here once: first those of this folder, then level, stars,
 * potentials and evolution. A new component needs both its import and its entry, since an import
 * that is used nowhere may be dropped when the program is built, and its module would then not run
 * from here.
 */
export const YiShouBinder = binder('YiShouBinder', [
  TuJianView,
  SkillTalenItem,
  SkillTalentTips,
  YiShouAttrItem,
  YiShouAttrTips,
  ViewYiShouData,
  YiShouJiBanView,
  YiShouLevelBtn,
  YiShouProBar,
  YiShouSelectComp,
  ChildYiShouHeat,
  YiShouView,
  BondCard,
  ChaosLink,
  ChildYiShouLevel,
  YiShouUpJieItem,
  YiShouUpJieSucc,
  YiShouUpJieSuccItem,
  YiShouUpJieView,
  ChaosStages,
  ChildYiShouStar,
  StarCosts,
  YiShouStarGrid,
  YiShouUpStarSelect,
  YiShouUpStarSelectGrid,
  YiShouUpStarSucc,
  YiShouUpStarSuccItem,
  YsActiveXianJieSucc,
  YsActiveXianJieSuccItem,
  YsAwakeTab,
  PotentialTier,
  YiShouPotentialSkin,
  YsPotentialSkillItem,
  YiShoRebornSkin,
  YiShouJinHuaTxView,
  YiShouJinHuaView,
]);
