import type { TableRows } from '@/tables/Tables';
import { BuzhenType } from './BuzhenType';

declare module '@/tables/Tables' {
  interface Tables {
    buzhendw_215: buzhendw_215;
    zhenying_603: zhenying_603;
  }

  interface yishou_209 {
    /** The camp: 1 to 4, or 5 for chaos pets. */
    readonly zhenying: number;
  }

  /** By game type. */
  interface buzhendw_215 {
    readonly id: number;
    /** How many teams its formation has. */
    readonly duiwuNum: number;
  }

  /** Camp auras. */
  interface zhenying_603 {
    readonly id: number;
    /** The first one reached counts, in this order. */
    readonly sort: number;
    /** How many pets it needs of each of so many camps. */
    readonly condition: readonly (readonly number[])[];
    readonly name: string;
    readonly desc: string;
    readonly buff: string;
  }
}

const TYPES = Object.values(BuzhenType).filter((type) => typeof type === 'number');
const TEAMS_OF_PEAK_DUEL = 3;

const COUNTS = ['', '一', '两', '三', '四', '五', '六'];

/** The strongest first. */
const AURAS: readonly (readonly [name: string, minima: readonly number[], life: number, attack: number])[] = [
  ['六合归一', [6], 30, 30],
  ['五灵朝元', [5], 25, 25],
  ['阴阳相济', [4, 2], 23, 23],
  ['两仪共生', [3, 3], 21, 21],
  ['四象同心', [4], 18, 18],
  ['三才聚顶', [2, 2, 2], 16, 16],
  ['山海并肩', [3, 2], 14, 14],
  ['四方来朝', [1, 1, 1, 1], 12, 12],
  ['三星伴月', [3], 10, 10],
  ['双溪合流', [2, 2], 8, 8],
  ['三生有缘', [1, 1, 1], 6, 4],
  ['同气连枝', [2], 4, 4],
];

function needs(minima: readonly number[]): string {
  const [first = 0, ...others] = minima;
  if (others.some((count) => count !== first)) {
    return minima.map((count) => `${COUNTS[count]}只同阵营异兽`).join('，另有');
  }
  if (!others.length) return `${COUNTS[first]}只同阵营异兽`;
  return `${COUNTS[minima.length]}个阵营各有${COUNTS[first]}只异兽`;
}

export default {
  buzhendw_215: TYPES.map((id) => {
    return { id, duiwuNum: id === BuzhenType.dianFengDuiJue ? TEAMS_OF_PEAK_DUEL : 1 };
  }),
  zhenying_603: AURAS.map(([name, minima, life, attack], index) => ({
    id: index + 1,
    sort: index + 1,
    condition: [minima],
    name,
    desc: `上阵${needs(minima)}`,
    buff: `全队生命+${life}%，攻击+${attack}%`,
  })),
} satisfies TableRows;
