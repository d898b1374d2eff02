/*
 * Gathers the component classes of the arena, views as well as the items inside them, and hands
 * them to `binder` under one name. A new component class of this arena has to join the list to be
 * bound with the others.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { TiandiBangBattleView } from './TiandiBangBattleView';
import { TiandiBangItem } from './TiandiBangItem';
import { TiandiBangPreItem } from './TiandiBangPreItem';
import { TiandiBangPreView } from './TiandiBangPreView';
import { TiandiBangRecordRender } from './TiandiBangRecordRender';
import { TiandiBangRecordView } from './TiandiBangRecordView';
import { TiandiBangRole } from './TiandiBangRole';
import { TiandiBangView } from './TiandiBangView';
import { TiandiFailView } from './TiandiFailView';

export const TiandiBangBinder = binder('TiandiBangBinder', [
  TiandiBangView,
  TiandiBangRole,
  TiandiBangItem,
  TiandiBangPreView,
  TiandiBangPreItem,
  TiandiBangRecordView,
  TiandiBangRecordRender,
  TiandiBangBattleView,
  TiandiFailView,
]);
