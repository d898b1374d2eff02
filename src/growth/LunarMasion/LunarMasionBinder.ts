/*
 * Gathers the screens and row components of the constellations into one named binder. Importing
 * them here also runs their modules, and with that the decorators that register screens such as
 * LunarMasionAttrView under their ids.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { LunarMasionAttrItem } from './LunarMasionAttrItem';
import { LunarMasionAttrView } from './LunarMasionAttrView';
import { LunarMasionCzView } from './LunarMasionCzView';
import { LunarMasionItem } from './LunarMasionItem';
import { LunarMasionJiaChenItem } from './LunarMasionJiaChenItem';
import { LunarMasionJiaChenView } from './LunarMasionJiaChenView';
import { LunarMasionSkillItem } from './LunarMasionSkillItem';
import { LunarMasionSkillView } from './LunarMasionSkillView';
import { LunarMasionView } from './LunarMasionView';

export const LunarMasionBinder = binder('LunarMasionBinder', [
  LunarMasionAttrView,
  LunarMasionAttrItem,
  LunarMasionSkillView,
  LunarMasionJiaChenView,
  LunarMasionJiaChenItem,
  LunarMasionCzView,
  LunarMasionView,
  LunarMasionSkillItem,
  LunarMasionItem,
]);
