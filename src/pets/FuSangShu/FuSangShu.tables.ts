import type { GoodsList } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { kindCalled } from '../YiShou/kinds';
import type { PetCosts } from '../YiShou/PetCost';
import growth from '../YiShou/stars/stars.tables';

declare module '@/tables/Tables' {
  interface Tables {
    fbspfj_250: fbspfj_250;
  }

  /** What can be decomposed, by item. */
  interface fbspfj_250 {
    readonly id: number;
    /** The system to which it belongs; 1 for activities. */
    readonly sxxt: number;
    /** What one of it gives. */
    readonly reward: GoodsList;
  }

  /** What a re-cultivated pet gives back. */
  interface ysstar_209 {
    readonly return_hero: PetCosts;
    readonly return_item: GoodsList;
  }

  interface ysxj_209 {
    readonly return_hero: PetCosts;
    readonly return_item: GoodsList;
  }
}

const ACTIVITIES = 1;
const [JADE, STONES, SPIRIT, SHARDS] = [4, 5, 11, 24];
/** A re-cultivated pet falls back to it. */
const KEPT_STARS = 5;
const FIRST_IMMORTAL = 15;
const LAST_IMMORTAL = 20;

type Triple<Kind> = readonly [kind: Kind, id: number, count: number];

/** One entry for what comes several times. */
function gather<Kind extends number>(triples: readonly Triple<Kind>[]): Triple<Kind>[] {
  const sums = new Map<string, Triple<Kind>>();
  for (const [kind, id, count] of triples) {
    const key = `${kind}_${id}`;
    sums.set(key, [kind, id, (sums.get(key)?.[2] ?? 0) + count]);
  }
  return [...sums.values()];
}

/** All that led from the kept stars to so many. */
function paidFor(stars: number) {
  const early = growth.ysstar_209.filter(({ ID }) => {
    return ID >= KEPT_STARS && ID < stars && (ID < FIRST_IMMORTAL || ID > LAST_IMMORTAL);
  });
  const steps = growth.ysxj_209.filter(({ ID }) => Math.floor(ID / 100) <= stars);
  return [...early, ...steps];
}

export default {
  fbspfj_250: [
    { id: 1142, sxxt: UIConstEnum.fabao, reward: [[SHARDS, 0, 8]] },
    { id: 1143, sxxt: UIConstEnum.faxiang, reward: [[SPIRIT, 0, 5]] },
    { id: 1118, sxxt: ACTIVITIES, reward: [[STONES, 0, 800]] },
    { id: 1120, sxxt: ACTIVITIES, reward: [[STONES, 0, 500]] },
    { id: 1122, sxxt: ACTIVITIES, reward: [[JADE, 0, 2]] },
    { id: 1124, sxxt: ACTIVITIES, reward: [[STONES, 0, 50]] },
    { id: 1125, sxxt: ACTIVITIES, reward: [[STONES, 0, 100]] },
  ],
  ysstar_209: growth.ysstar_209.map(({ ID }) => ({
    ID,
    return_hero: gather(paidFor(ID).flatMap(({ hero }) => hero)),
    return_item: gather(paidFor(ID).flatMap(({ item }) => item)),
  })),
  ysxj_209: growth.ysxj_209.map(({ ID, hero, item }) => ({ ID, return_hero: hero, return_item: item })),
  xtcs_206: [
    { id: 101003, num: KEPT_STARS + 1 },
    { id: 101004, other: [[JADE, 0, 100]] },
    {
      id: 105001,
      other: [(['fenghuang', 'taowu', 'hundun', 'zhulong', 'taotie'] as const).map(kindCalled)],
    },
    // From this quality on the player is asked before an item is decomposed.
    { id: 105003, num: 5 },
  ],
  xbq_117: [
    { id: UIConstEnum.fusangshu_fenjie, name: '分解' },
    { id: UIConstEnum.fusangshu_chongxiu, name: '重修' },
  ],
  ztm_007: [{ id: 101304, wz: '已上阵、锁定或链接的异兽无法使用' }],
  shuoming_603: [
    {
      id: 1105,
      neirong:
        '[b]分解[/b]\n1. 多余的法宝、法相碎片与活动道具可分解为灵物。\n2. 选中道具后可调整分解的数量。\n3. 分解后无法恢复，请仔细确认。',
    },
    {
      id: 1103,
      neirong:
        '[b]重修[/b]\n1. 六星及以上的异兽重修后回到五星。\n2. 升星所用的异兽与道具全部返还。\n3. 链接中的异兽无法重修。',
    },
  ],
} satisfies TableRows;
