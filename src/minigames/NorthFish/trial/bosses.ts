interface Boss {
  /** It looks like this stage of the creature. */
  readonly stage: number;
  readonly name: string;
  readonly description: string;
  /** How hard it strikes, and how well it is armoured, beside others of its level. */
  readonly attack: number;
  readonly defence: number;
}

/** One for each day of the event. */
export const BOSSES = [
  { stage: 1, name: '赤鲲', description: '初入北冥，攻守平平，正宜试剑', attack: 1, defence: 1 },
  { stage: 2, name: '玄鲲', description: '寒潮护体，防御提升五成', attack: 1, defence: 1.5 },
  { stage: 3, name: '幽鲲', description: '星火入骨，攻击提升五成', attack: 1.5, defence: 1 },
  { stage: 4, name: '鹏君', description: '垂云之翼，攻击与防御各提升三成', attack: 1.3, defence: 1.3 },
  { stage: 2, name: '玄鲲', description: '吞吐沧溟，防御提升八成', attack: 1, defence: 1.8 },
  { stage: 3, name: '幽鲲', description: '怒涛翻涌，攻击提升八成', attack: 1.8, defence: 1 },
  { stage: 4, name: '鹏君', description: '扶摇九万里，攻击与防御各提升五成', attack: 1.5, defence: 1.5 },
] as const satisfies readonly Boss[];
