/*
 * Gathers the component classes of this package under one binder. Each has a layout of the same
 * name in the package description; the camera, the managers and the pools have none and aren't
 * listed.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ModelWarMapNode } from './ModelWarMapNode';
import { ModelWarSubtractHp } from './ModelWarSubtractHp';
import { ModelwarGhost } from './ModelwarGhost';
import { ModelwarGhostByImg } from './ModelwarGhostByImg';
import { ModelwarMonster } from './ModelwarMonster';
import { ModelwarRole } from './ModelwarRole';
import { ModelwarView } from './ModelwarView';

export const ModelwarBinder = binder('ModelwarBinder', [
  ModelWarMapNode,
  ModelWarSubtractHp,
  ModelwarGhost,
  ModelwarGhostByImg,
  ModelwarMonster,
  ModelwarRole,
  ModelwarView,
]);
