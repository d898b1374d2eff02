/*
 * Holds the wording of the potentials for stars 17 to 21: each entry starts with its star, and
 * four options follow. It is plain data, and the numbers in the texts are part of the strings.
 */
import type { SkillSort } from '../skills';

/**
 * Since the picture is a SkillSort, a misspelt one does not compile; several options may share a
 * picture.
 */
type Potential = readonly [name: string, picture: SkillSort, text: string];

/** A pet chooses one of four with each of these stars. */
export const POTENTIALS: readonly (readonly [star: number, ...options: Potential[]])[] = [
  [
    17,
    ['破军', 'strength', '攻击提高10%'],
    ['磐石', 'tough', '生命提高15%'],
    ['疾风', 'speed', '速度提高8%'],
    ['灵枢', 'heal', '治疗效果提高12%'],
  ],
  [
    18,
    ['贯日', 'great', '暴击的几率提高10%'],
    ['玄甲', 'tough', '受到的暴击伤害降低20%'],
    ['凝神', 'control', '控制的几率提高10%'],
    ['清心', 'luck', '免受控制的几率提高15%'],
  ],
  [
    19,
    ['追魂', 'attack', '对生命低于三成的敌人，伤害提高25%'],
    ['不动', 'tough', '生命低于一半时，防御提高20%'],
    ['夺魄', 'revenge', '每次攻击夺取目标15点怒气'],
    ['甘霖', 'heal', '每回合结束时恢复自身4%的生命'],
  ],
  [
    20,
    ['连斩', 'speed', '击败敌人后立即再次出手，每场战斗一次'],
    ['金身', 'tough', '首次受到致命伤害时保留1点生命'],
    ['缠心', 'control', '控制的持续时间延长一回合'],
    ['护生', 'heal', '治疗时附带护盾，可吸收治疗量20%的伤害'],
  ],
  [
    21,
    ['天劫', 'many', '怒气技能的伤害提高30%'],
    ['归墟', 'revenge', '受到的怒气技能伤害降低25%'],
    ['时轮', 'speed', '开战时额外获得50点怒气'],
    ['万象', 'luck', '全队攻击提高6%'],
  ],
];
