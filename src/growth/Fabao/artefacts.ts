/**
 * Lists the artefacts with their names, pictures, qualities and skills. A skill's text is a
 * function rather than a string: the entry fixes what is special about it, and the percentage is
 * filled in later by whoever calls deed. Three helpers cover the kinds of deed, a blow at all
 * enemies, a blow at one and a healing of all allies.
 */
interface Artefact {
  readonly name: string;
  /** Its picture, whose aura is named after it. */
  readonly picture: string;
  /** From 3 to 5. */
  readonly quality: number;
  readonly skill: Skill;
}

interface Skill {
  readonly name: string;
  readonly picture: string;
  /** What it does with so many percent of the attack. */
  readonly deed: (percent: number) => string;
}

/**
 * Only the percentage is coloured, so the result needs a text that reads colour tags.
 */
const amount = (percent: number) => `[color=#0b6000]${percent}%[/color]攻击`;
/**
 * Takes the special effect first and the percentage later, which makes the result of the first
 * call a deed.
 */
const strikeAll = (more: string) => (percent: number) => `对敌方全体造成${amount(percent)}的伤害，${more}。`;
/**
 * A single target takes double the given percentage: 120 is written as 240%.
 */
const strikeOne = (more: string) => (percent: number) =>
  `对敌方一个目标造成${amount(2 * percent)}的伤害，${more}。`;
const healAll = (more: string) => (percent: number) => `为己方全体恢复${amount(percent)}的生命，${more}。`;

/**
 * Takes the skill as three trailing arguments, name, picture and deed in this order, and nests
 * them into one object.
 */
const artefact = (
  name: string,
  picture: string,
  quality: number,
  ...skill: [string, string, Skill['deed']]
) => {
  const [skillName, skillPicture, deed] = skill;
  return { name, picture, quality, skill: { name: skillName, picture: skillPicture, deed } };
};

/** By their ids from 1 on. */
export const ARTEFACTS: readonly Artefact[] = [
  artefact('宝莲灯', 'lamp', 4, '莲火涅槃', 'fire-heal', healAll('并清除一个减益效果')),
  artefact('定海珠', 'pearl', 5, '怒海狂涛', 'water-many', strikeAll('并使其攻击降低两回合')),
  artefact('阴阳飞剑', 'swords', 4, '双剑合璧', 'light-attack', strikeOne('必定暴击')),
  artefact('吞云葫芦', 'gourd', 3, '吞云吐雾', 'wood-luck', strikeAll('并夺走一个增益效果')),
  artefact('照妖镜', 'mirror', 3, '照影现形', 'light-control', strikeOne('并使其一回合无法行动')),
  artefact('风火环', 'ring', 4, '风火连环', 'fire-speed', strikeAll('并使其灼烧两回合')),
  artefact('炼丹鼎', 'tripod', 5, '九转丹成', 'fire-luck', healAll('并使其攻击提高两回合')),
  artefact('翻天印', 'seal', 5, '翻天覆地', 'earth-great', strikeAll('无视其三成物防')),
  artefact('量天尺', 'ruler', 3, '丈量天地', 'wood-tough', healAll('并使其受到的伤害降低')),
  artefact('镇魂钟', 'bell', 4, '钟鸣九霄', 'earth-control', strikeAll('有三成机会使其晕眩')),
  artefact('九阳伞', 'parasol', 3, '九日当空', 'fire-many', strikeAll('对木系目标伤害加倍')),
  artefact('招魂幡', 'banner', 5, '万魂归幡', 'dark-many', strikeAll('并以一成伤害恢复自身')),
];

/** The skeleton of an artefact's portrait. */
export const portraitOf = (index: number) => 250_001 + index;
