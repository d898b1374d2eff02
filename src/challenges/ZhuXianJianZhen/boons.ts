/*
 * Holds the buffs that can be won in the formation, each with its text and its effect on the camps
 * it names. The battle code finds an entry by its place in the list, id - 1, and turns it into one
 * bonus for each camp. The text and the factor are written separately and have to agree: 20% more
 * attack is 1.2.
 */
import type { Boon } from '../XiXingZhiLu/blessings';

/** A buff of the formation; it strengthens the pets of some camps. */
interface SwordBoon extends Pick<Boon, 'attack' | 'defence'> {
  readonly name: string;
  readonly words: string;
  readonly icon: string;
  /** 2 to 4. */
  readonly quality: number;
  /**
   * An entry with several camps gives each of them the full factor; it is not shared out.
   */
  readonly camps: readonly number[];
}

const [FIRE, WATER, WOOD, EARTH, CHAOS] = [1, 2, 3, 4, 5];

/**
 * The order is part of the data, since id 5 means the fifth entry: defence 1.5 for camps 1 and 2.
 * Inserting or sorting entries would change what buffs already held by players do.
 */
export const BOONS: readonly SwordBoon[] = [
  {
    name: '赤焰剑诀',
    words: '火系异兽的攻击提高20%',
    icon: 'fire-attack',
    quality: 2,
    camps: [FIRE],
    attack: 1.2,
  },
  {
    name: '玄冰剑诀',
    words: '水系异兽的攻击提高20%',
    icon: 'water-attack',
    quality: 2,
    camps: [WATER],
    attack: 1.2,
  },
  {
    name: '青木剑诀',
    words: '木系异兽的攻击提高20%',
    icon: 'wood-attack',
    quality: 2,
    camps: [WOOD],
    attack: 1.2,
  },
  {
    name: '厚土剑诀',
    words: '土系异兽的攻击提高20%',
    icon: 'earth-attack',
    quality: 2,
    camps: [EARTH],
    attack: 1.2,
  },
  {
    name: '水火相济',
    words: '水系和火系异兽的防御提高50%',
    icon: 'fire-tough',
    quality: 3,
    camps: [FIRE, WATER],
    defence: 1.5,
  },
  {
    name: '木土相生',
    words: '木系和土系异兽的防御提高50%',
    icon: 'wood-tough',
    quality: 3,
    camps: [WOOD, EARTH],
    defence: 1.5,
  },
  {
    name: '混沌初开',
    words: '混沌异兽的攻击提高30%',
    icon: 'dark-great',
    quality: 3,
    camps: [CHAOS],
    attack: 1.3,
  },
  {
    name: '烈焰焚天',
    words: '火系异兽的攻击提高40%',
    icon: 'fire-strength',
    quality: 4,
    camps: [FIRE],
    attack: 1.4,
  },
  {
    name: '沧海横流',
    words: '水系异兽的攻击提高40%',
    icon: 'water-strength',
    quality: 4,
    camps: [WATER],
    attack: 1.4,
  },
  {
    name: '万木逢春',
    words: '木系异兽的攻击提高40%',
    icon: 'wood-strength',
    quality: 4,
    camps: [WOOD],
    attack: 1.4,
  },
  {
    name: '山河永固',
    words: '土系异兽的攻击提高40%',
    icon: 'earth-strength',
    quality: 4,
    camps: [EARTH],
    attack: 1.4,
  },
  {
    name: '诛仙剑气',
    words: '所有异兽的攻击提高20%',
    icon: 'light-strength',
    quality: 4,
    camps: [FIRE, WATER, WOOD, EARTH, CHAOS],
    attack: 1.2,
  },
];
