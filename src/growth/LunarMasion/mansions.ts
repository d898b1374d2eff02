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
    .map((cfg) => ({ cfg, star: LunarMasionCtrl.gInst().getStar(cfg), stage: stageOf(cfg) }))
    .toSorted((a, b) => a.stage - b.stage);
}

function stageOf(cfg: Row<'xingxiu_260'>): Stage {
  const store = LunarMasionCtrl.gInst();
  if (store.getStar(cfg)) return store.canAddStar(cfg) ? Stage.Growing : Stage.Resting;
  return store.canAddStar(cfg) ? Stage.Ready : Stage.Locked;
}
