/*
 * Ties kinds of floating text to the picture of their word and to the width kept for it. It is
 * plain data, and two kinds may share a picture, as `nuqi_up` and `nuqi_low` do, so a row is told
 * by its kind and not by its word.
 */
import { EAttrType } from './NFightFloatConst';

interface FloatWord {
  readonly kind: EAttrType;
  /** The word's picture, and the room for it before a number. */
  readonly word: string;
  readonly width: number;
  /**
   * Either true or left out, never false; the rows for wound, burn and rage-burn carry it.
   */
  readonly isDamage?: true;
}

/**
 * For the words of one state, such as frozen or rebirth; crit, miss and anger have widths of their
 * own.
 */
const short = 110;
/**
 * For the pairs whose words end in up and down.
 */
const long = 200;

/** The texts that have a word, alone or before a number. */
export const FLOAT_WORDS: readonly FloatWord[] = [
  { kind: EAttrType.BaoJi, word: 'crit', width: 176 },
  { kind: EAttrType.ShanBi, word: 'miss', width: 140 },
  { kind: EAttrType.nuqi_up, word: 'anger', width: 44 },
  { kind: EAttrType.nuqi_low, word: 'anger', width: 44 },
  { kind: EAttrType.DingShen, word: 'frozen', width: short },
  { kind: EAttrType.ZhongShang, word: 'wound', width: short, isDamage: true },
  { kind: EAttrType.ChenMo, word: 'silent', width: short },
  { kind: EAttrType.WuDi, word: 'immune', width: short },
  { kind: EAttrType.ZhuoShao, word: 'burn', width: short, isDamage: true },
  { kind: EAttrType.NuYan, word: 'rage-burn', width: short, isDamage: true },
  { kind: EAttrType.dmg_up, word: 'damage-up', width: long },
  { kind: EAttrType.dmg_low, word: 'damage-down', width: long },
  { kind: EAttrType.defence_up, word: 'guard-up', width: long },
  { kind: EAttrType.defence_low, word: 'guard-down', width: long },
  { kind: EAttrType.atk_up, word: 'attack-up', width: long },
  { kind: EAttrType.atk_low, word: 'attack-down', width: long },
  { kind: EAttrType.baoji_up, word: 'crit-up', width: long },
  { kind: EAttrType.baoji_low, word: 'crit-down', width: long },
  { kind: EAttrType.kangbao_up, word: 'calm-up', width: long },
  { kind: EAttrType.kangbao_low, word: 'calm-down', width: long },
  { kind: EAttrType.dmgreduce_up, word: 'ward-up', width: long },
  { kind: EAttrType.dmgreduce_low, word: 'ward-down', width: long },
  { kind: EAttrType.NiePan, word: 'rebirth', width: short },
];
