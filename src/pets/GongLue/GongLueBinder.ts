/*
 * Puts the lineup page and its two parts into one binder.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { EmbattleItem } from './EmbattleItem';
import { GongLueTab } from './GongLueTab';
import { GongLueView } from './GongLueView';

export const GongLueBinder = binder('GongLueBinder', [GongLueView, EmbattleItem, GongLueTab]);
