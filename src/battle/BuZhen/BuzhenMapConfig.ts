import type { ScreenName } from '@/ui/framework/view/Screen';
import type { BuzhenType } from './BuzhenType';
import type { BuzhenViewState } from './BuzhenViewState';

/** A place that another player holds. */
export interface HeldPlace {
  readonly roomId: number;
  readonly placeIndex: number;
  readonly hid: number;
  /** Whether the winner takes it. */
  readonly select: boolean;
}

/** How a feature opens a formation. */
export interface BuzhenMapConfig {
  buzhenType: BuzhenType;
  /** Without it the enemy is asked for, as for a fight. */
  deploymentStatus?: BuzhenViewState;
  /** The team to show first. */
  teamIndex?: number;
  /** What the fight is about: a stage, a player, a rank … */
  key?: number;
  /** What a challenge needs besides. */
  agrs?: number | HeldPlace;
  /** Only loads the formation; its screen stays closed. */
  skipArray?: boolean;
  /** The class of a page that the screen shows below the seats. */
  multiPageName?: ScreenName;
  /** The screen that comes back when this one closes. */
  poplayer?: number;
}
