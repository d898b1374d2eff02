import { ClaimState } from '@/ui/widgets/items/GridComStatue';

/** A step of a pass, with the state of its free reward. */
export class DemonTowerZhanlingVo<Step = unknown> {
  statue = ClaimState.Idle;
  cfg!: Step;
  /** Whether its paid track is still to be bought; said by whoever knows. */
  lock!: boolean;

  static create<Step>(statue: ClaimState, cfg?: Step): DemonTowerZhanlingVo<Step> {
    const vo = new DemonTowerZhanlingVo<Step>();
    return cfg ? Object.assign(vo, { statue, cfg }) : vo;
  }
}
