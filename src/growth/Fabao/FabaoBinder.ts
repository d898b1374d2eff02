/*
 * Gathers the component classes of the artefact screens into one binder. Besides the classes of
 * this folder it takes in five shared growth widgets, for skill details, star bonuses and
 * attribute changes. It has no logic of its own.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { AttrChangeCom } from '@/ui/widgets/growth/AttrChangeCom';
import { FabaoSkillDetailItem } from '@/ui/widgets/growth/FabaoSkillDetailItem';
import { FabaoSkillDetailView } from '@/ui/widgets/growth/FabaoSkillDetailView';
import { FabaoStarAttrItem } from '@/ui/widgets/growth/FabaoStarAttrItem';
import { FabaoStarAttrView } from '@/ui/widgets/growth/FabaoStarAttrView';
import { FabaoAttrItem } from './FabaoAttrItem';
import { FabaoAttrView } from './FabaoAttrView';
import { FabaoBattleItem } from './FabaoBattleItem';
import { FabaoBattleTipsItem } from './FabaoBattleTipsItem';
import { FabaoBattleTipsView } from './FabaoBattleTipsView';
import { FabaoBattleView } from './FabaoBattleView';
import { FabaoCostItem } from './FabaoCostItem';
import { FabaoDetailView } from './FabaoDetailView';
import { FabaoHead } from './FabaoHead';
import { FabaoItem } from './FabaoItem';
import { FabaoItemGro } from './FabaoItemGro';
import { FabaoMainView } from './FabaoMainView';
import { FabaoSuccActiveView } from './FabaoSuccActiveView';
import { FabaoSuccJieView } from './FabaoSuccJieView';
import { FabaoSuccStarView } from './FabaoSuccStarView';
import { FabaoTemperAttrItem } from './FabaoTemperAttrItem';
import { FabaoTemperAttrView } from './FabaoTemperAttrView';
import { FabaoTemperItem } from './FabaoTemperItem';
import { FabaoTemperView } from './FabaoTemperView';
import { FabaoTuView } from './FabaoTuView';

/**
 * Views count on their children being instances of these classes. FabaoBattleTipsView, for
 * example, treats the children of its list as FabaoBattleItem and works with their labels and
 * images. A new component of this package therefore has to be added to this list; importing it
 * alone does not hand it to the binder.
 */
export const FabaoBinder = binder('FabaoBinder', [
  AttrChangeCom,
  FabaoSkillDetailItem,
  FabaoSkillDetailView,
  FabaoStarAttrItem,
  FabaoStarAttrView,
  FabaoMainView,
  FabaoTuView,
  FabaoItemGro,
  FabaoItem,
  FabaoHead,
  FabaoBattleView,
  FabaoBattleItem,
  FabaoBattleTipsView,
  FabaoBattleTipsItem,
  FabaoTemperView,
  FabaoTemperItem,
  FabaoCostItem,
  FabaoTemperAttrView,
  FabaoTemperAttrItem,
  FabaoAttrItem,
  FabaoAttrView,
  FabaoDetailView,
  FabaoSuccActiveView,
  FabaoSuccJieView,
  FabaoSuccStarView,
]);
