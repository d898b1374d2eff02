import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { hundun_realm } from '@/core/enums/ComConst';
import { registered } from '@/layer/classes';
import type { GeneralStrut, NpcFeatureStruct } from '@/protocol/structs';
import { Config, type Row } from '@/tables/Config';
import { ConfigHelp } from '@/tables/ConfigHelp';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { YiShouSkinCtrl } from '../YiShouSkin/YiShouSkinCtrl';
import { isHeldBack } from './isHeldBack';
import { canGive } from './materials';
import type { PetCosts } from './PetCost';
import { hasSpiritFor, hasSpiritPage, SpiritSlot } from './spiritSlots';
import { IMMORTAL_STEPS, StarGrowth, starGrowthOf } from './stars/starGrowth';
import { YiShouCtrl } from './YiShouCtrl';

declare module '@/layer/classes' {
  interface Classes {
    YiShouVo: typeof YiShouVo;
  }
}

/** In place of a cost: there is no higher level. */
export const TOP = '0';
const STARS_WITH_POTENTIAL = [17, 18, 19, 20, 21];

/** A lineup's pet as the server recommends it. */
interface LineupRecord {
  readonly general: number | string;
  readonly feature?: Pick<NpcFeatureStruct, 'star' | 'level'> | null;
}

/** A pet: one of the player's, or one of its kind that is only shown. */
@registered
export class YiShouVo {
  cfg: Row<'yishou_209'> | undefined;
  /** 0 for a pet that is only shown. */
  id = 0;
  base_id = 0;
  lev = 0;
  stage = 0;
  star = 0;
  power = 0;
  lock_status = 0;
  /** By attribute. */
  attrMap: Record<number, number> = {};
  /** The skin that the pet wears in a formation or with another player. */
  skin_id = 0;
  skin_star = 0;
  /** The skin that the screen of skins shows first. */
  skin_jump = 0;
  wake_lev = 0;
  /** The immortal steps taken towards the next star. */
  god_levData: number[] = [];
  /** Its camp. */
  realm = 0;
  cfgMaxStar = 0;
  /** 1 for a chaos pet. */
  isHundunSort = 0;
  /** Potentials by the star that gave them. */
  potMap: Record<number, number> = {};
  /** The seat in the formation of the main line, or 0. */
  pos = 0;
  /** The pet to which it is linked, or 0. */
  lianjieId = 0;
  /** The stage of a chaos pet. */
  hy_lv = 0;
  /** How many there are, in a list of rewards. */
  count = 0;
  /** 1 while it has a seat in the formation that is being changed. */
  isBuzhenZhong = 0;

  /** A pet of a kind with the stars that it has at first, at their highest level. */
  static create(baseId: number): YiShouVo {
    const pet = new YiShouVo();
    pet.initCfg(baseId);
    return pet;
  }

  static createByStruct(record: LineupRecord): YiShouVo {
    const pet = new YiShouVo();
    pet.initCfgByStruct(record);
    return pet;
  }

  get starCfg(): Row<'ysstar_209'> | undefined {
    return Config.ysstar_209?.[this.star];
  }

  get levCfg(): Row<'yssj_209'> | undefined {
    return Config.yssj_209?.[this.lev];
  }

  get stageCfg(): Row<'ysjie_209'> | undefined {
    return Config.ysjie_209?.[this.stage];
  }

  /** The quality. */
  get color(): number {
    return this.starCfg?.color ?? 0;
  }

  initCfg(baseId: number): void {
    this.base_id = baseId;
    this.cfg = Config.yishou_209?.[baseId];
    if (!this.cfg) {
      console.error('未找到异兽表', baseId);
      return;
    }
    this.#takeKind(this.cfg);
    this.star = this.cfg.star;
    this.lev = this.starCfg?.level_max ?? 0;
    this.isHundunSort = Number(this.cfg.zhenying === hundun_realm);
    this.attrMap = ConfigHelp.getCfgAttr(this.levCfg?.[`attr${this.cfg.zhiye}`] ?? []);
  }

  initCfgByStruct({ general, feature }: LineupRecord): void {
    this.base_id = Number(general);
    this.cfg = Config.yishou_209?.[this.base_id];
    if (this.cfg) this.#takeKind(this.cfg);
    this.star = feature?.star ?? 0;
    this.lev = feature?.level ?? 0;
  }

  parseCmd500(record: GeneralStrut): void {
    this.id = record.guid;
    this.base_id = record.gid;
    this.lev = record.level;
    this.stage = record.stageLevel;
    this.star = record.star || 1;
    this.wake_lev = record.awakeLevel;
    this.god_levData = [...record.godLevel];
    this.power = record.strength;
    this.lock_status = record.lockState;
    this.pos = record.formState;
    this.potMap = Object.fromEntries(record.potencyList.map(({ star, potencyId }) => [star, potencyId]));
    const { hp_max, att, phy_def, spell_def } = AttrNameConst;
    this.attrMap = { [hp_max]: 0, [att]: 0, [phy_def]: 0, [spell_def]: 0, ...attributesOf(record) };
    this.lianjieId = record.linkGuid;
    this.hy_lv = record.hundunStage;
  }

  parseNpcFeatureStruct(feature: NpcFeatureStruct | null | undefined): void {
    if (!feature) return;
    this.star = feature.star;
    this.lev = feature.level;
    this.skin_id = feature.skin;
    this.skin_star = feature.skinStar;
  }

  /** The pet as it is now, for what shows it before and after a change. */
  copy(): YiShouVo {
    return Object.assign(new YiShouVo(), this, {
      attrMap: { ...this.attrMap },
      potMap: { ...this.potMap },
      god_levData: [...this.god_levData],
    });
  }

  /** The talent of its star. */
  getTalenData(): Row<'ystf_209'> | undefined {
    return Config.ystf_209[10 * this.base_id + this.star];
  }

  isHx(): boolean {
    return this.cfg?.hexin === 1;
  }

  isHunDun(): boolean {
    return (this.cfg?.zhenying ?? 0) >= hundun_realm;
  }

  /** The pet can be raised in some way that its screen offers. A chaos pet has level and stars from its partner. */
  checkRed(): boolean {
    return (
      (!this.isHunDun() && (this.checkLv() || this.checkStar())) ||
      this.checkQianNeng() ||
      this.checkJinhuabtnRed() ||
      (hasSpiritPage(this) && (this.checkMiJi() || this.checkBookMj()))
    );
  }

  /** It can get its next level, or the step that it needs first. */
  checkLv(): boolean {
    const { stageCfg, levCfg, starCfg, lev } = this;
    if (!stageCfg || !levCfg || !starCfg || lev >= starCfg.level_max) return false;
    if (stageCfg.level && lev >= stageCfg.level)
      return stageCfg.loss.length > 0 && CommonUtils.canPay(stageCfg.loss);
    const levels = [...YiShouCtrl.gInst().yiShouData.values()].map((pet) => pet.lev);
    return (
      levCfg.loss !== TOP && CommonUtils.canPay(levCfg.loss) && !isHeldBack(lev, levels, Config.ysdjxz_209)
    );
  }

  /** It can get its next star, or an immortal step towards it. */
  checkStar(): boolean {
    const { starCfg } = this;
    const growth = starGrowthOf(this);
    if (!starCfg || growth === StarGrowth.Over) return false;
    if (growth === StarGrowth.Immortal) return IMMORTAL_STEPS.some((step) => this.checkXianJie(step));
    return CommonUtils.canPay(starCfg.item.slice(0, 1)) && this.checkStarCost(starCfg.hero);
  }

  checkXianJie(step: number): boolean {
    const row = Config.ysxj_209[100 * (this.star + 1) + step];
    if (!row || this.god_levData.includes(step)) return false;
    return CommonUtils.canPay(row.item.slice(0, 1)) && (!row.hero.length || this.checkStarCost(row.hero));
  }

  checkStarCost(costs: PetCosts): boolean {
    return canGive(this, costs);
  }

  /** A potential waits to be chosen. */
  checkQianNeng(): boolean {
    return STARS_WITH_POTENTIAL.some((star) => this.star >= star && !this.potMap[star]);
  }

  checkMiJi(): boolean {
    return hasSpiritFor(this, SpiritSlot.Star);
  }

  checkBookMj(): boolean {
    return hasSpiritFor(this, SpiritSlot.Refining);
  }

  checkJinhuabtnRed(): boolean {
    const row = Object.values(Config.ysjh_209).find(({ old_hero }) => old_hero === this.base_id);
    return Boolean(row?.cost.length) && CommonUtils.canPay(row?.cost ?? []);
  }

  /** A skin of its kind can be had or raised. */
  checkSkin(): boolean {
    return YiShouSkinCtrl.gInst().canImprove(this.base_id);
  }

  /** A chaos pet can get its next stage, if no other of its kind is ahead. */
  checkHunDun(): boolean {
    const row = Config.yshysj_209[this.hy_lv];
    if (this.realm < hundun_realm || !row || !Config.yshysj_209[this.hy_lv + 1]) return false;
    const others = YiShouCtrl.gInst().getDataByBaseIdAndStar(this);
    return others.every(({ hy_lv }) => hy_lv <= this.hy_lv) && this.checkStarCost(row.ysxh);
  }

  #takeKind({ zhenying, max_star }: Row<'yishou_209'>): void {
    this.realm = zhenying;
    this.cfgMaxStar = max_star;
  }
}

export function attributesOf({ attrList }: Pick<GeneralStrut, 'attrList'>): Record<number, number> {
  return Object.fromEntries(attrList.map(({ attrKey, attrValue }) => [attrKey, attrValue]));
}
