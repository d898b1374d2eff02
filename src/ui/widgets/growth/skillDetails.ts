/*
 * Gathers what the skill pop-up shows for each kind of owner: a name, a note, the player's level,
 * the rows for its levels and a way to set the icon. Each builder joins table rows with the
 * progress that a controller holds, and falls back to defaults such as level 0 or no rows when
 * either is absent. `kind` says which shape the rows have, so the two must change together. A law
 * form has two builders, talents and awakening, which share name and icon.
 */
import { findInstance } from '@/layer/classes';
import type { UILoader } from '@/layer/pictures/UILoader';
import { Config } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { getConstNum } from '../common/settings';
import { SkillRowKind } from './SkillRowKind';
import type { SkillEntry } from './skillRow';

export enum SkillOwner {
  Artefact,
  Constellation,
  LawForm,
  Skin,
}

export interface SkillOpening {
  readonly type?: SkillOwner;
  readonly id: number;
  readonly star?: number;
  /** The slot of a constellation's skill. */
  readonly xuhao?: number;
}

export interface SkillDetails {
  readonly name: string;
  readonly note: string;
  readonly level: number;
  readonly kind: SkillRowKind;
  readonly rows: readonly SkillEntry[];
  showIcon(loader: UILoader): void;
}

/** The steps that a law form's awakening can have; the first is where it begins. */
export function awakeningsOf(id: number) {
  return DBRecord.fetchKvs('fjjx_618', { fxid: id });
}

export function artefactSkill({ id, star = 0 }: SkillOpening): SkillDetails {
  const { fb_skill: rows = [], skill_icon = '' } = Config.fabao_250[id] ?? {};
  const [[skill = 0] = []] = rows;
  // Only the part before the first dot is kept, and the player's level follows it: `山河.1` at level
  // 2 becomes `山河.2`.
  const [name = ''] = Config.skill_001[skill]?.name.split('.') ?? [];
  const level = findInstance('FabaoCtrl')?.getSkillLv(id, star) ?? 0;
  return {
    name: `${name}.${level}`,
    note: '法宝技能伤害与己方战力最高的6个异兽的平均属性相关',
    level,
    kind: SkillRowKind.Artefact,
    rows,
    showIcon: (loader) => CommonManager.setSkillIconUrl(loader, skill_icon),
  };
}

export function constellationSkill({ id, xuhao = 1 }: SkillOpening): SkillDetails {
  const ctrl = findInstance('LunarMasionCtrl');
  // Entry 0 stands for level 0: it gives the name but is left out of the rows.
  const levels = ctrl?.skillCfg[id]?.[xuhao] ?? [];
  const level = ctrl?.getSkillLv(id, xuhao) ?? 0;
  // Levels are indexes, so the last index is the highest. With three entries and level 1, the note
  // takes `xl` from entry 1 and names level 2.
  const isHighest = level === levels.length - 1;
  return {
    name: levels[0]?.name ?? '',
    note: isHighest ? '已满级' : `星力达到${levels[level]?.xl ?? 0}后可激活${level + 1}级技能`,
    level,
    kind: SkillRowKind.Constellation,
    rows: levels.slice(1),
    showIcon: (loader) => CommonManager.setLunarMasion(loader, levels[level]?.icon ?? ''),
  };
}

export function lawFormTalents({ id }: SkillOpening): SkillDetails {
  const ctrl = findInstance('FaxiangCtrl');
  return {
    ...lawForm(id),
    note: '法相助战后，可为异兽提供天赋效果',
    level: ctrl?.getSkillLv(id, ctrl.faxiangInfo?.[id]?.star ?? 0) ?? 0,
    kind: SkillRowKind.Talent,
    rows: Config.fx_618[id]?.tianfu ?? [],
  };
}

const AWAKENS_FROM_STAR = 212704;

/**
 * The level here is `jie`, not the star. The row where the awakening begins is dropped, so three
 * steps in the table give two rows.
 */
export function lawFormAwakening({ id }: SkillOpening): SkillDetails {
  return {
    ...lawForm(id),
    note: `法相${getConstNum(AWAKENS_FROM_STAR)}星以上解锁法相觉醒功能`,
    level: findInstance('FaxiangCtrl')?.faxiangInfo?.[id]?.jie ?? 0,
    kind: SkillRowKind.Awakening,
    rows: awakeningsOf(id).slice(1),
  };
}

function lawForm(id: number): Pick<SkillDetails, 'name' | 'showIcon'> {
  const { name = '', tb = '' } = Config.fx_618[id] ?? {};
  return { name, showIcon: (loader) => CommonManager.setSkillIconUrl(loader, tb) };
}

export function skinSkill({ id }: SkillOpening): SkillDetails {
  const rows = DBRecord.fetchKvs('zjpfjn_267', { pf: id });
  // A skin that the player lacks has no entry here and gets level 0, while its name and rows still
  // come from the table.
  const owned = findInstance('MainSkinCtrl')?.hasModels?.find(({ skinId }) => skinId === id);
  return {
    name: rows[0]?.name ?? '',
    note: '主角皮肤技能对全体上阵异兽生效',
    level: owned?.star ?? 0,
    kind: SkillRowKind.Skin,
    rows,
    showIcon: (loader) => CommonManager.setSkillIconUrl(loader, Config.zjpf_267[id]?.icon ?? ''),
  };
}
