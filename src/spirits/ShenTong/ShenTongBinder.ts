/*
 * Lists the component classes of the ShenTong package, views as well as the smaller parts inside
 * them, and hands them to the binder under one name.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { PoolTab } from './PoolTab';
import { ShenTongCard } from './ShenTongCard';
import { ShenTongGrid } from './ShenTongGrid';
import { ShenTongPao } from './ShenTongPao';
import { ShenTongRole } from './ShenTongRole';
import { ShenTongSelectItemView } from './ShenTongSelectItemView';
import { ShenTongSelectYishouView } from './ShenTongSelectYishouView';
import { ShenTongSkill } from './ShenTongSkill';
import { ShenTongSkillDetailView } from './ShenTongSkillDetailView';
import { ShenTongStarItem } from './ShenTongStarItem';
import { ShenTongStarItem2 } from './ShenTongStarItem2';
import { ShenTongStarView } from './ShenTongStarView';
import { ShenTongSuccSkillView } from './ShenTongSuccSkillView';
import { ShenTongSuccStarView } from './ShenTongSuccStarView';
import { ShenTongView } from './ShenTongView';
import { ShenYanxiGiftView } from './ShenYanxiGiftView';
import { ShenYanxiView } from './ShenYanxiView';

/**
 * Nothing is found by itself: a new component class has to be imported and entered here, or this
 * binder doesn't know of it. The entries are in alphabetical order, and each class already names
 * its package and layout where it extends component.
 */
export const ShenTongBinder = binder('ShenTongBinder', [
  PoolTab,
  ShenTongCard,
  ShenTongGrid,
  ShenTongPao,
  ShenTongRole,
  ShenTongSelectItemView,
  ShenTongSelectYishouView,
  ShenTongSkill,
  ShenTongSkillDetailView,
  ShenTongStarItem,
  ShenTongStarItem2,
  ShenTongStarView,
  ShenTongSuccSkillView,
  ShenTongSuccStarView,
  ShenTongView,
  ShenYanxiGiftView,
  ShenYanxiView,
]);
