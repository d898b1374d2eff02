/*
 * Gathers the component classes of the KunLun package in one binder, the windows together with the
 * items they list.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { KunLunActiveItem } from './KunLunActiveItem';
import { KunLunActiveView } from './KunLunActiveView';
import { KunLunCard } from './KunLunCard';
import { KunLunDayItem } from './KunLunDayItem';
import { KunLunDayView } from './KunLunDayView';
import { KunLunRanItem } from './KunLunRanItem';
import { KunLunRankView } from './KunLunRankView';
import { KunLunTaskItem } from './KunLunTaskItem';
import { KunLunTaskView } from './KunLunTaskView';
import { KunLunZlItem } from './KunLunZlItem';
import { KunLunZlView } from './KunLunZlView';

/**
 * A new component of the package has to be added here as well to be bound with the others.
 */
export const KunLunBinder = binder('KunLunBinder', [
  KunLunZlView,
  KunLunZlItem,
  KunLunDayView,
  KunLunDayItem,
  KunLunTaskView,
  KunLunTaskItem,
  KunLunActiveView,
  KunLunActiveItem,
  KunLunCard,
  KunLunRankView,
  KunLunRanItem,
]);
