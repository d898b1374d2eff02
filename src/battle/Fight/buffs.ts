/*
 * Lists the buffs with what is needed to show them, and names their effects in Mark. Immunity
 * takes its number from EBuffActType, so the test for invincible targets in SkillHits and this
 * list mean the same effect.
 */
import { EBuffActType } from './FightConst';
import { EAttrType } from './NFightFloatConst';

interface Buff {
  readonly id: number;
  /** What it does: `eff_type`. */
  readonly effect: number;
  readonly icon: string;
  /**
   * Left out for harmful buffs instead of being false; here 601 and 701 carry it.
   */
  readonly isGood?: true;
  /** The text that tells of it. */
  readonly word: EAttrType;
}

/** What skills leave on units. */
export const Mark = {
  Burn: 2,
  Frost: 3,
  Bind: 5,
  Fear: 6,
  Drain: 7,
  Might: 11,
  Immunity: EBuffActType.wudi,
} as const;

/**
 * Each id and each effect occurs once, so a row can be found by either.
 */
export const BUFFS: readonly Buff[] = [
  { id: 101, effect: Mark.Burn, icon: 'small-fire', word: EAttrType.ZhuoShao },
  { id: 201, effect: Mark.Frost, icon: 'snowflake-1', word: EAttrType.DingShen },
  { id: 301, effect: Mark.Bind, icon: 'vine-whip', word: EAttrType.ChenMo },
  { id: 401, effect: Mark.Fear, icon: 'cracked-shield', word: EAttrType.atk_low },
  { id: 501, effect: Mark.Drain, icon: 'skull-crossed-bones', word: EAttrType.NuYan },
  { id: 601, effect: Mark.Might, icon: 'sword-brandish', isGood: true, word: EAttrType.atk_up },
  { id: 701, effect: Mark.Immunity, icon: 'bordered-shield', isGood: true, word: EAttrType.WuDi },
];
