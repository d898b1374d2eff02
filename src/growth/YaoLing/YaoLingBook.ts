import type { AttributeList } from '@/tables/attributeLists';
import { Config, type Row } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';
import type { GoodsList } from '@/tables/GoodsList';
import { grouped } from '@/tables/grouped';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { AnyItem } from '@/ui/widgets/common/itemLists';
import { PRICES, Refining } from './refining';
import type { DemonSpiritStruct, DemonSpiritTypeStruct } from './YaoLing.messages';
import { YaoLingRequests } from './YaoLingRequests';

const SPIRITS_OF_AN_ELEMENT = 4;
/** Whoever rolls anew over such a talent is asked first. */
const PRECIOUS = 6;

const QUALITIES = ['', '绿品', '蓝品', '紫品', '橙品', '红品', '彩品', '至尊'];
const RARITIES = ['', '普通', '稀有', '传说'];

/** What the client knows of the player's demon spirits, and what follows from it. */
export abstract class YaoLingBook extends YaoLingRequests {
  /** By element; who stands in a list is activated. */
  readonly yaoLingData = new Map<number, DemonSpiritTypeStruct>();
  /** The gifts of the ladder that are bought today. */
  giftList: number[] = [];
  /** The levels of both resonances, of levels and of talents. */
  gmLv = 0;
  gmXlLv = 0;
  /** By spirit: the red dots ask for them again and again. */
  #steps: ReadonlyMap<number, readonly Row<'ylsx_268'>[]> | undefined;

  /** Nothing for a spirit that is not activated. */
  getYaoLingData(id: number): DemonSpiritStruct | undefined {
    return this.yaoLingData.get(Config.yllx_268[id]?.type ?? 0)?.list.find((spirit) => spirit.id === id);
  }

  getLevelConfig(id: number, level: number): { cost: GoodsList; attr: AttributeList } {
    const row = Config.ylsj_268[level];
    const { type } = Config.yllx_268[id] ?? {};
    return { cost: row?.cost ?? [], attr: (type && row?.[`attr${type}`]) || [] };
  }

  /** The steps to a star. */
  getStarConfig(id: number, star: number): Row<'ylsx_268'>[] {
    this.#steps ??= grouped(Object.values(Config.ylsx_268), ({ yl }) => yl);
    return this.#steps.get(id)?.filter((row) => row.star === star) ?? [];
  }

  getCurStarConfig(id: number, star: number, stage: number): Row<'ylsx_268'> | undefined {
    return this.getStarConfig(id, star).find(({ jd }) => jd === stage);
  }

  /** What the spirit's star gives to its element. */
  getGongMingStarAttr(id: number): { attrKey: number; attrValue: number } {
    const rows = DBRecord.fetchKvs('ylxjgm_268', { type: Config.yllx_268[id]?.type });
    const star = this.getYaoLingData(id)?.star;
    return {
      attrKey: rows.at(-1)?.attr[0]?.[0] ?? 0,
      attrValue: rows.find((row) => row.star === star)?.attr[0]?.[1] ?? 0,
    };
  }

  /** Whether a whole element has the level that a resonance asks for. */
  getIsAdd(element: number, rowId: number): boolean {
    const needed = Config.yldjgm_268[rowId]?.yldj ?? Number.POSITIVE_INFINITY;
    const ready = this.yaoLingData.get(element)?.list.filter(({ level }) => level >= needed) ?? [];
    return ready.length >= SPIRITS_OF_AN_ELEMENT;
  }

  /** The lowest level among all spirits: the resonance waits for it. */
  getGongMingLevel(): number {
    const levels = Object.values(Config.yllx_268).map(({ ID }) => this.getYaoLingData(ID)?.level ?? 0);
    return Math.min(...levels);
  }

  /** How many talents count for the next resonance. */
  getXsLevelCount(): number {
    const needed = Config.yltfgm_268[this.gmXlLv + 1]?.quality ?? Number.POSITIVE_INFINITY;
    const entries = [...this.yaoLingData.values()]
      .flatMap(({ list }) => list)
      .flatMap((one) => one.entryList);
    return entries.filter(({ ctId }) => qualityOf(ctId) >= needed).length;
  }

  /** Whether a refine would roll over a precious talent. */
  getIsOpenPopup(id: number): boolean {
    const entries = this.getYaoLingData(id)?.entryList ?? [];
    return entries.some(({ lock, ctId }) => !lock && qualityOf(ctId) >= PRECIOUS);
  }

  /** What a refine of the spirit costs now. */
  costOfRefining(id: number, mode: number): AnyItem[] {
    const kept = this.getYaoLingData(id)?.entryList.filter(({ lock }) => lock) ?? [];
    return costOfRefining(mode, kept.length);
  }

  getIsCanXs(id: number, mode: number): boolean {
    return !!this.getYaoLingData(id) && CommonUtils.checkCost(this.costOfRefining(id, mode));
  }

  /** Whether the gift before this one is bought. */
  getIsCanBuy(qz: number): boolean {
    return !qz || this.giftList.includes(qz);
  }

  getGiftData(giftId: number): number {
    return Number(this.giftList.includes(giftId));
  }

  getQualityDesc(quality: number): string {
    return QUALITIES[quality] ?? '';
  }

  getRarityName(rarity: number): string {
    return RARITIES[rarity] ?? '';
  }

  getUpgradeStarRedPoint(id: number): boolean {
    const { star = 1, starStage = 0 } = this.getYaoLingData(id) ?? {};
    return canGrow(this.getCurStarConfig(id, star, starStage)?.cost);
  }

  getStarTypeShow(element: number): boolean {
    return spiritsOf(element).some(({ ID }) => this.getUpgradeStarRedPoint(ID));
  }

  /** Whether the spirit is awake, and its next level can be paid. */
  canRise(id: number): boolean {
    const spirit = this.getYaoLingData(id);
    return !!spirit && canGrow(Config.ylsj_268[spirit.level]?.cost);
  }

  getUpgradeLvRedPoint(element: number): boolean {
    return spiritsOf(element).some(({ ID }) => this.canRise(ID));
  }

  /** Whether an open slot waits for its first talent. */
  getTalentRedPoint(id: number): boolean {
    const isEmpty = this.getYaoLingData(id)?.entryList.some(({ ctId }) => !ctId) ?? false;
    return isEmpty && CommonUtils.checkCost(costOfRefining(Refining.Normal, 0));
  }

  getTalentTypeShow(element: number): boolean {
    return spiritsOf(element).some(({ ID }) => this.getTalentRedPoint(ID));
  }
}

/** In the order in which they stand. */
export function spiritsOf(element: number): Row<'yllx_268'>[] {
  return DBRecord.fetchKvs('yllx_268', { type: element });
}

function qualityOf(talentId: number): number {
  return Config.yltfct_268[talentId]?.quality ?? 0;
}

/** The last step has no price. */
function canGrow(cost: GoodsList | undefined): boolean {
  return !!cost?.length && CommonUtils.canPay(cost);
}

/** What a refine costs while so many talents are kept; nothing in a mode that doesn't exist. */
function costOfRefining(mode: number, kept: number): AnyItem[] {
  const [price, surcharge] = PRICES[mode] ?? [0, 0];
  const extra = CommonUtils.getConstItems(surcharge);
  for (const item of extra) item.count *= kept;
  return CommonUtils.combinItemData(
    CommonUtils.getConstItems(price),
    extra.filter(({ count }) => count > 0),
  );
}
