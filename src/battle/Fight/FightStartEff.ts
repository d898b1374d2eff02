import { component } from '@/layer/layout/component';
import type * as Fight from './Fight.pkg';

/** Announces that a battle begins. */
export class FightStartEff extends component<typeof Fight.FightStartEff>('Fight', 'FightStartEff') {}
