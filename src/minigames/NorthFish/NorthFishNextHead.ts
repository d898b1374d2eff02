import { component } from '@/layer/layout/component';
import type * as NorthFish from './NorthFish.pkg';

/** What the creature is going to be. */
export class NorthFishNextHead extends component<typeof NorthFish.NorthFishNextHead>(
  'NorthFish',
  'NorthFishNextHead',
) {}
