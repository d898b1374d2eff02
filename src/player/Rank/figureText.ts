/*
 * Turns a ranking entry into the words shown for it, with one function for each type of board.
 * Those that look up a table return undefined when the row is missing; figureText then logs the
 * type and value and returns an empty string, so callers get a string either way.
 */
import { DifficultType } from '@/challenges/XiXingZhiLu/DifficultType';
import { StringUtil } from '@/core/utils/StringUtil';
import { Config } from '@/tables/Config';
import type { RankStruct } from './Rank.messages';
import { rankType } from './RankConst';

type Ranked = Pick<RankStruct, 'value' | 'playerInfo'>;

const score = ({ value }: Ranked) => `积分：${value}`;
/**
 * The value is a key of the table and not the floor itself; the number shown is the chapter of
 * that row.
 */
const towerFloor = ({ value }: Ranked) => {
  const row = Config.sxt_261[value];
  return row && `第${row.chapter}层`;
};

/**
 * The Record covers the whole of rankType, so a type added without its text fails to compile.
 */
const TEXTS: Readonly<Record<rankType, (entry: Ranked) => string | undefined>> = {
  // Power and level are read from the player and not from value; without a player they show as 0.
  [rankType.zhanli]: ({ playerInfo }) => `战力：${StringUtil.convertNumber(playerInfo?.fight ?? 0, 1)}`,
  [rankType.lv]: ({ playerInfo }) => `等级：${playerInfo?.level ?? 0}`,
  [rankType.xuanYuan]: score,
  [rankType.jiuli]: score,
  [rankType.huangShou]: score,
  [rankType.guShen]: score,
  [rankType.adventrue]({ value }) {
    const row = Config.zhuxian_601[value];
    return row && `${row.chap_name}${row.chapter}-${row.type}关`;
  },
  [rankType.demonTower]: ({ value }) => `第${value}层`,
  [rankType.hae]: score,
  [rankType.zhuolu]: ({ value }) => `总星数：${value}`,
  [rankType.loadWest]({ value }) {
    const row = Config.xxzlbs_216[value];
    return row && `${DifficultType[row.nd]}·${row.gk}难`;
  },
  [rankType.qinglongta]: towerFloor,
  [rankType.baihuta]: towerFloor,
  [rankType.zhuqueta]: towerFloor,
  [rankType.xuanwuta]: towerFloor,
  [rankType.hundunta]: towerFloor,
};

/** What a player is ranked by, in words. */
export function figureText(type: rankType, entry: Ranked): string {
  const text = TEXTS[type](entry);
  if (text === undefined) console.log('没有找到配置', type, entry.value);
  return text ?? '';
}
