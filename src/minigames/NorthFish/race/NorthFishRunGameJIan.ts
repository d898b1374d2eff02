import { component } from '@/layer/layout/component';
import type * as NorthFish from '../NorthFish.pkg';

/** The player's creature on the bar of a race. */
export class NorthFishRunGameJIan extends component<typeof NorthFish.NorthFishRunGameJIan>(
  'NorthFish',
  'NorthFishRunGameJIan',
) {}
