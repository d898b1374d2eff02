import { component } from '@/layer/layout/component';
import type * as Modelwar from './Modelwar.pkg';

/** A map, the afterimages on it and the hero: all at places in its pixels. */
export class ModelWarMapNode extends component<typeof Modelwar.ModelWarMapNode>(
  'Modelwar',
  'ModelWarMapNode',
) {}
