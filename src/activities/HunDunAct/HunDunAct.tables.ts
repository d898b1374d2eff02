/*
 * Adds the activity's rows to the tables: its items, the pets' cores, and the systems with their
 * activities. The hub's members are listed once in MEMBERS, and both the activity rows and the
 * system rows are generated from that list, so ids, names and order agree.
 */
import { ONLY_WHILE_ANNOUNCED } from '@/core/activity/constants';
import { EFragmentType } from '@/core/enums/BagConst';
import { item_type, MAIN_TYPE } from '@/core/enums/ComConst';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CHAOS_PETS } from './chaosPets';
import { FLAME, POINTS } from './items';

const { hunduan_act1, hundun_zhaohuan, hundun_trial, hundun_task, hundun_zhanling } = UIConstEnum;
const { hundun_libao, hundun_ZhiGou, hundun_zhaohuan_tips } = UIConstEnum;
/**
 * The first pet, whose id the backgrounds of tasks, pass and gifts share as lhid.
 */
const [hundun] = CHAOS_PETS;
/**
 * The kind of the opening condition [3, 20] in the pop-up's row, where 20 is the level to reach.
 */
const LEVEL = 3;

/** In the order of their tabs. */
const MEMBERS = [
  { id: hundun_zhaohuan, name: '异兽招募', icon: 'chaos-recruit' },
  { id: hundun_task, name: '混沌任务', icon: 'chaos-tasks' },
  { id: hundun_trial, name: '混沌试炼', icon: 'chaos-trial' },
  { id: hundun_zhanling, name: '混沌战令', icon: 'chaos-pass' },
  { id: hundun_libao, name: '混沌礼包', icon: 'chaos-gifts' },
];

/**
 * Shared by the hub and the offer, the two systems with an entry of their own. As this object is
 * declared apart from the table, as const is needed to keep the literal type of weizhi, which
 * would otherwise widen to the whole enum.
 */
const entry = { or: ONLY_WHILE_ANNOUNCED, ios: 1, weizhi: MAIN_TYPE.MIDDLE as const };

/**
 * Members point to the hub through main_icon, while the offer points to itself. paixu comes from
 * the index in MEMBERS, so moving a member there moves its tab. A single core, num 1, makes its
 * pet in hecheng_212.
 */
export default {
  daoju_201: [
    {
      id: FLAME,
      name: '混元灵焰',
      icon: FLAME,
      quality: 6,
      leixing: item_type.cost,
      get: [hundun_task, hundun_libao],
      tiaozhuan: hundun_zhaohuan,
      miaoshu: '混沌初开时留下的一点灵焰，能引来上古凶兽。',
    },
    {
      id: POINTS,
      name: '混沌积分',
      icon: 'chaos-points',
      quality: 4,
      leixing: item_type.huobi,
      miaoshu: '混沌降世期间完成任务所得，积得越多，战令的奖励越厚。',
    },
    ...CHAOS_PETS.map(({ core, name }) => ({
      id: core,
      name: `${name}元灵`,
      icon: core,
      quality: 7,
      star: 5,
      leixing: item_type.frag,
      leixing2: EFragmentType.Card,
      fangshi: 1,
      tiaozhuan: hundun_zhaohuan,
      miaoshu: `元灵中蛰伏着${name}，唤醒它便会现身。`,
    })),
  ],
  hecheng_212: CHAOS_PETS.map(({ core, id }) => ({ id: core, hero: id, num: 1 })),
  h_124: [hundun_task, hundun_zhanling, hundun_libao].map((id) => ({ id, bjt: 'hundun_1', lhid: hundun.id })),
  huodong_209: [
    ...MEMBERS.map(({ id, name, icon }, index) => ({
      id,
      type: id,
      main_icon: hunduan_act1,
      name,
      icon,
      paixu: index,
    })),
    { id: hundun_ZhiGou, type: hundun_ZhiGou, main_icon: hundun_ZhiGou, duli: 1, name: '混沌直购' },
  ],
  xitong_204: [
    ...MEMBERS.map(({ id, name }) => ({ ID: id, name, or: ONLY_WHILE_ANNOUNCED, ios: 1 })),
    { ID: hunduan_act1, name: '混沌降世', icon: 'chaos', paixu: 12, ...entry },
    { ID: hundun_ZhiGou, name: '混沌直购', icon: 'chaos-offer', paixu: 13, ...entry },
    { ID: hundun_zhaohuan_tips, name: '混沌降世', open: [[LEVEL, 20]], ios: 1 },
  ],
} satisfies TableRows;
