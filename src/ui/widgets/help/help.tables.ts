/*
 * Declares the columns of the help and skill tables and supplies one row for each.
 */
import type { TableRows } from '@/tables/Tables';

/**
 * Interfaces of one name merge across files: `ID` in the skill row below is declared beside the
 * portraits and skills, not here.
 */
declare module '@/tables/Tables' {
  interface Tables {
    shuoming_603: shuoming_603;
    skill_001: skill_001;
  }

  /** Help texts. */
  interface shuoming_603 {
    readonly id: number;
    /**
     * Markup with real line breaks, unlike `desc`, which marks them with "@".
     */
    readonly neirong: string;
  }

  /** Skills. */
  interface skill_001 {
    readonly id: number;
    readonly name: string;
    /** 1 is a normal attack. */
    readonly type: number;
    /** "@" breaks the line. */
    readonly desc: string;
  }
}

export default {
  shuoming_603: [
    {
      id: 1,
      neirong: [
        '[b]背包[/b]',
        '1. 道具按类别收入道具、装备、碎片三页。',
        '2. 碎片集齐后可以合成。',
        '3. 点击道具可以查看用途和[color=#0b6000]获取途径[/color]。',
      ].join('\n'),
    },
  ],
  skill_001: [
    {
      id: 1,
      ID: 1,
      name: '赤羽焚天',
      type: 2,
      desc: '召来漫天火羽，对敌方全体造成[color=#0b6000]120%[/color]攻击的伤害，并使其陷入[url=1]【灼烧】[/url]两回合。',
    },
  ],
} satisfies TableRows;
