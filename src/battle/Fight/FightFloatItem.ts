import { component } from '@/layer/layout/component';
import type * as Fight from './Fight.pkg';

/** What is seen of a floating text: a word, a number, or both. */
export class FightFloatItem extends component<typeof Fight.FightFloatItem>('Fight', 'FightFloatItem') {}
