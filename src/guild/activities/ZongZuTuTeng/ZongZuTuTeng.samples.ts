/*
 * Describes how to bring each totem window up with fixed contents. A prepare step joins a guild,
 * fills the bag and hands the controller a ready-made SC_30122, so the windows have totems to show
 * as soon as they open. Entries without special data give a window id, while those that need a
 * table row open the window themselves.
 */
import { OwnAnswers } from '@test/OwnAnswers';
import type { Samples } from '@test/samples';
import { EItemSource } from '@/core/enums/BagConst';
import { BagCtrl } from '@/player/Bag/BagCtrl';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { join } from '../../core/ZongZuBase/ZongZuBase.samples';
import { jadeId } from './jades';
import { SC_30122, TotemStruct } from './ZongZuTuTeng.messages';
import { ZongZuTuTengCtrl } from './ZongZuTuTengCtrl';

const screens = UIConstEnum;
const LEVELS = [22, 15, 10, 5];

/** Four totems stand at different levels, and the bag holds some jades. */
function worship(): void {
  join();
  // Levels 1, 2, 2, 3, 1 give counts of 3, 2, 2, 1 and 3. Entries count from 0 but kinds from 1.
  for (const [kind, level] of [1, 2, 2, 3, 1].entries()) {
    const id = jadeId(kind + 1, level);
    BagCtrl.gInst().setCount(id, 4 - level);
  }
  // Slots 1 to 4 hold jades of levels 5, 4, 3 and 2, and slot 5 stays empty, so both looks of a
  // slot appear.
  const totemJadeList = [1, 2, 3, 4, 5].map((ceilType) => {
    return { ceilType, cfgId: ceilType === 5 ? 0 : jadeId(ceilType, 6 - ceilType) };
  });
  const totems = LEVELS.map((level, index) =>
    TotemStruct.create({
      type: index + 1,
      level,
      star: 4 - index,
      awakeLevel: 2 - index,
      fight: 386_000 - 90_000 * index,
      totemJadeList,
    }),
  );
  ZongZuTuTengCtrl.gInst().SC_30122(SC_30122.create({ totems }));
  OwnAnswers.gInst().give(NProtoNum.CS_30121);
}

const main = { prepare: worship, id: screens.zongzu_tuteng };
const jade = (kind: number, level: number) => Config.zzttby_217[jadeId(kind, level)];
/**
 * Kind 2 at level 4 is just what worship puts into slot 2 of each totem, so the tip agrees with
 * the state behind it.
 */
const inSlot = () => ({ source: EItemSource.equip, type: 1, cfg: jade(2, 4) });

/**
 * The main page opens on its last tab, so the other two need a tap.
 */
export default {
  ZongZuTuTeng: main,
  'ZongZuTuTeng.awakening': { ...main, taps: ['ZongZuTuTeng.baseBg.tabList[1]'] },
  'ZongZuTuTeng.jades': { ...main, taps: ['ZongZuTuTeng.baseBg.tabList[0]'] },
  TuTengAttr: { prepare: worship, id: screens.zongzu_tuteng_attr },
  TuTengJieSuo: { prepare: worship, id: screens.zongzu_tuteng_jiesuo, data: 2, seconds: 2 },
  TuTengUpStarSucc: {
    sweep: 'restless',
    prepare: worship,
    id: screens.zongzu_tuteng_upstar_succ,
    data: { type: 0, lx: 1 },
    seconds: 2,
  },
  'TuTengUpStarSucc.awakening': {
    sweep: 'restless',
    prepare: worship,
    id: screens.zongzu_tuteng_upstar_succ,
    data: { type: 1, lx: 1 },
    seconds: 2,
  },
  ZongZuByTips: { prepare: () => open(screens.zongzu_tuteng_baoyu_tip, inSlot()) },
  'ZongZuByTips.plain': { prepare: () => open(screens.zongzu_tuteng_baoyu_tip, { cfg: jade(3, 2) }) },
  TuTengByHcView: { prepare: () => open(screens.zongzu_tuteng_baoyu_hc, inSlot()) },
  TuTengByEquipView: {
    prepare: () => open(screens.zongzu_tuteng_baoyu_equip, { type: 1, bsType: 2, cfg: jade(2, 4) }),
  },
  TuTengByTjView: { prepare: worship, id: screens.zongzu_tuteng_baoyu_tujian },
} satisfies Samples;

/** The rows of the tables are there only when the game runs. */
function open(id: number, data: object): void {
  worship();
  ViewMgr.open(id, data);
}
