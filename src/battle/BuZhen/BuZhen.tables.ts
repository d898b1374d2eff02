import type { TableRows } from '@/tables/Tables';
import { BuzhenType } from './BuzhenType';
import { MASTERS, masterFigure } from './masters';
import { SCENES, type Scene } from './scenes';

declare module '@/tables/Tables' {
  interface Tables {
    buzhen_215: buzhen_215;
    buzhendw_215: buzhendw_215;
    zhenying_603: zhenying_603;
    ylmjlx_271: ylmjlx_271;
    zlzzgk_222: zlzzgk_222;
    zlsx_222: zlsx_222;
  }

  /** The modes that keep formations. */
  interface buzhen_215 {
    readonly id: number;
    /** The game type. */
    readonly xitong: BuzhenType;
    /** 1 when its formation has a tab beside those of other modes. */
    readonly bq: number;
    /** Its battlefield. */
    readonly zdcjid: string;
  }

  interface zhuxian_601 {
    /** The kind of battle, which says where it is fought. */
    readonly fightid: number;
  }

  /** Realms of demon spirits. */
  interface ylmjlx_271 {
    readonly bh: number;
    /** The camp that it admits. */
    readonly zdzy: number;
    /** How many chaos pets it admits. */
    readonly tszy: number;
  }

  /** Stages of the star campaign. */
  interface zlzzgk_222 {
    readonly ID: number;
    /** What they ask for, by `zlsx_222`. */
    readonly sxtj: readonly number[];
  }

  interface zlsx_222 {
    readonly id: number;
    readonly tjlx: number;
    readonly cs: readonly [target: number, count: number];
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

/** The modes, where they fight, and how their tabs are called. */
const MODES: readonly (readonly [type: BuzhenType, scene: Scene, tab?: string])[] = [
  [BuzhenType.MainStory, 'bamboo', '主线'],
  [BuzhenType.Arena, 'palace', '竞技场'],
  [BuzhenType.xiuluozhanchang, 'fire', '修罗场'],
  [BuzhenType.sanhuang, 'palace', '三皇'],
  [BuzhenType.fengshenbang, 'palace', '封神榜'],
  [BuzhenType.Wendingsanjie, 'snow', '问鼎'],
  [BuzhenType.wanjiebazhu, 'demon', '霸主'],
  [BuzhenType.TowerOfNine, 'demon'],
  [BuzhenType.XiXingzhilu, 'fire'],
  [BuzhenType.DailyTrial, 'bamboo'],
  [BuzhenType.Lingxiao, 'palace'],
  [BuzhenType.zzdssShiLian, 'fire'],
  [BuzhenType.zzdtLieyao, 'demon'],
  [BuzhenType.zhuXianJian, 'demon'],
  [BuzhenType.qiecuo, 'snow'],
  [BuzhenType.zhuoluzhizhan, 'fire'],
  [BuzhenType.zzLingDi, 'bamboo'],
  [BuzhenType.campBattle, 'fire'],
  [BuzhenType.dianFengDuiJue, 'palace'],
  [BuzhenType.hunduan_shilian, 'demon'],
  [BuzhenType.sixiangta, 'snow'],
  [BuzhenType.yangkunChallge, 'snow'],
  [BuzhenType.yaolingMijing, 'bamboo'],
];

const ROUNDS = 15;

const TEAMS_OF_PEAK_DUEL = 3;

const COUNTS = ['', '一', '两', '三', '四', '五', '六'];

/** The strongest first. */
export const AURAS: readonly (readonly [
  name: string,
  minima: readonly number[],
  life: number,
  attack: number,
])[] = [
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

const PORTRAIT = 2;

export default {
  ztm_007: [{ id: 77101, wz: '阵容有误，请重新布阵' }],
  shezhi_210: MASTERS.map((_, index) => ({
    ID: masterFigure(index),
    resource: [PORTRAIT, masterFigure(index)] as const,
  })),
  buzhen_215: MODES.map(([xitong, zdcjid, tab], index) => ({
    id: index + 1,
    xitong,
    bq: tab ? 1 : 0,
    zdcjid,
  })),
  buzhendw_215: MODES.map(([id]) => {
    return { id, duiwuNum: id === BuzhenType.dianFengDuiJue ? TEAMS_OF_PEAK_DUEL : 1 };
  }),
  xbq_117: MODES.flatMap(([id, , name]) => (name ? { id, name } : [])),
  zdlx_008: SCENES.map((scene, index) => ({ ID: index + 1, huihe: ROUNDS, scene })),
  zhenying_603: AURAS.map(([name, minima, life, attack], index) => ({
    id: index + 1,
    sort: index + 1,
    condition: [minima],
    name,
    desc: `上阵${needs(minima)}`,
    buff: `全队生命+${life}%，攻击+${attack}%`,
  })),
} satisfies TableRows;
