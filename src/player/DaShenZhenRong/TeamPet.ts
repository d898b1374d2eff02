import { component } from '@/layer/layout/component';
import type * as DaShenZhenRong from './DaShenZhenRong.pkg';

/** A pet of a strong player's team. */
export class TeamPet extends component<typeof DaShenZhenRong.TeamPet>('DaShenZhenRong', 'TeamPet') {}
