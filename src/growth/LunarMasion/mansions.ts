import { Config, type Row } from '@/tables/Config';
import { LunarMasionCtrl } from './LunarMasionCtrl';

/** In the order of the list. */
export enum Stage {
  /** Can be activated. */
  Ready,
  /** Can have its next star. */
  Growing,
  Resting,
  Locked,
}

export interface Mansion {
  readonly cfg: Row<'xingxiu_260'>;
  readonly star: number;
  readonly stage: Stage;
}

/** The mansions of a group, those that can grow first. */
export function mansionsOf(group: number): Mansion[] {
  return Object.values(Config.xingxiu_260)
    .filter(({ type }) => type === group)
    .map(mansionOf)
    .toSorted((a, b) => a.stage - b.stage);
}

export function mansionOf(cfg: Row<'xingxiu_260'>): Mansion {
  const store = LunarMasionCtrl.gInst();
  const star = store.getStar(cfg);
  const canGrow = store.canAddStar(cfg);
  if (star) return { cfg, star, stage: canGrow ? Stage.Growing : Stage.Resting };
  return { cfg, star, stage: canGrow ? Stage.Ready : Stage.Locked };
}
