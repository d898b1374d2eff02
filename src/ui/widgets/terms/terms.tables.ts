/*
 * Adds skillclj_625 to the shared Tables type and supplies its rows, which the compiler checks
 * against TableRows.
 */
import type { TableRows } from '@/tables/Tables';

declare module '@/tables/Tables' {
  interface Tables {
    skillclj_625: skillclj_625;
  }

  /** Terms and what they mean. */
  interface skillclj_625 {
    readonly id: number;
    readonly wb: string;
  }
}

export default {
  skillclj_625: [
    { id: 1, wb: '护盾：先于生命承受伤害，回合结束时消散。' },
    { id: 2, wb: '灼烧：每回合损失攻击力 20% 的生命，可叠加三层。' },
  ],
} satisfies TableRows;
