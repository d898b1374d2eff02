import type { YiShouVo } from '@/pets/YiShou/YiShouVo';

/** Tells of each pet, the strongest first, whether it is seated. */
export type FillPass = (pet: YiShouVo) => boolean;

/** What a kind of fight says about seating pets. */
export interface SeatRules {
  /** The pets to choose from. */
  pets(): readonly YiShouVo[];
  /** How many the current team takes. */
  limit(): number;
  /** Why a pet can be neither seated nor taken off. */
  bars(pet: YiShouVo): string | undefined;
  /** Why a pet can't be seated although there is room for it. */
  refuses(pet: YiShouVo): string | undefined;
  /** How a team is filled: the pets are gone through once for each pass. */
  fillPasses(): readonly FillPass[];
  /** The level counts when the strongest are looked for. */
  readonly fillsByLevel: boolean;
  /** Fills the team anew whenever it is shown. */
  readonly fillsAlways: boolean;
  /** Each pet sits in one of several teams, whose number it shows. */
  readonly hasTeams: boolean;
  /** What is left of a pet's life, in percent, where wounds last. */
  life(pet: YiShouVo): number | undefined;
  /** How a pet stands on its seat, where a mode has stars of its own. */
  asSeated(pet: YiShouVo): YiShouVo;
  /** Seats with an effect round them. */
  markedSeats(): readonly number[];
}
