/*
 * Gathers the component classes of the YaoLing package into one binder, from the windows down to
 * the small parts inside them. Loading this module loads all of these classes, so what they do on
 * definition, such as the registration of YaoLingAttrTips as a view, happens then as well.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { GongMingTxt } from './GongMingTxt';
import { YaoLingAttrItem } from './YaoLingAttrItem';
import { YaoLingAttrTips } from './YaoLingAttrTips';
import { YaoLingBtn } from './YaoLingBtn';
import { YaoLingBtn1 } from './YaoLingBtn1';
import { YaoLingCost } from './YaoLingCost';
import { YaoLingEntry } from './YaoLingEntry';
import { YaoLingGiftItem } from './YaoLingGiftItem';
import { YaoLingGiftView } from './YaoLingGiftView';
import { YaoLingGongMingAttrItem } from './YaoLingGongMingAttrItem';
import { YaoLingGongMingAttrLab } from './YaoLingGongMingAttrLab';
import { YaoLingGongMingAttrTips } from './YaoLingGongMingAttrTips';
import { YaoLingGongMingView } from './YaoLingGongMingView';
import { YaoLingHead } from './YaoLingHead';
import { YaoLingLevelView } from './YaoLingLevelView';
import { YaoLingMonster } from './YaoLingMonster';
import { YaoLingPanel } from './YaoLingPanel';
import { YaoLingQiu } from './YaoLingQiu';
import { YaoLingRefinedView } from './YaoLingRefinedView';
import { YaoLingResult } from './YaoLingResult';
import { YaoLingResultItem } from './YaoLingResultItem';
import { YaoLingStarView } from './YaoLingStarView';
import { YaoLingTalentItem } from './YaoLingTalentItem';
import { YaoLingTalentView } from './YaoLingTalentView';

/**
 * The list holds the classes themselves, not instances. A new component needs both its import and
 * its entry here, because an import alone doesn't hand it to the binder.
 */
export const YaoLingBinder = binder('YaoLingBinder', [
  GongMingTxt,
  YaoLingAttrItem,
  YaoLingAttrTips,
  YaoLingBtn,
  YaoLingBtn1,
  YaoLingCost,
  YaoLingEntry,
  YaoLingGiftItem,
  YaoLingGiftView,
  YaoLingGongMingAttrItem,
  YaoLingGongMingAttrLab,
  YaoLingGongMingAttrTips,
  YaoLingGongMingView,
  YaoLingHead,
  YaoLingLevelView,
  YaoLingMonster,
  YaoLingPanel,
  YaoLingQiu,
  YaoLingRefinedView,
  YaoLingResult,
  YaoLingResultItem,
  YaoLingStarView,
  YaoLingTalentItem,
  YaoLingTalentView,
]);
