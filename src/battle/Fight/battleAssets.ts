import { MainManager } from '@/core/start/MainManager';
import type { SkeletonData } from '@/layer/skeleton/SkeletonData';
import { Config } from '@/tables/Config';
import type { CampData, FormStrut, RoundSkillStruct } from './Fight.messages';
import { ESkillType } from './FightConst';
import { FightCtrl } from './FightCtrl';
import { isArtefact, modelOf } from './modelOf';

/** The units that take part: the figure of the artefacts only with the artefacts. */
export function unitsOf({ formStrut, magicWeaponStruct }: CampData): FormStrut[] {
  return formStrut.filter((unit) => !isArtefact(unit) || magicWeaponStruct.length > 0);
}

/** The skill of an artefact sounds the same with any number of stars. */
export function soundOf(skillId: number): string {
  const isArtefact = Config.skill_001[skillId]?.type === ESkillType.fabao;
  return `skill/${isArtefact ? Math.floor(skillId / 100) : skillId}_${FightCtrl.gInst().curSpeedIndex}`;
}

/** What is seen of a battle: those who fight, and what their skills do. */
export interface BattleFigures {
  readonly fighters: readonly SkeletonData[];
  readonly effects: readonly SkeletonData[];
}

/** Loads all that a battle needs to go on without a break, and gives its figures. What can't be had stays away. */
export async function loadBattle(
  sides: readonly CampData[],
  rounds: readonly RoundSkillStruct[],
): Promise<BattleFigures> {
  const skills = new Set(rounds.flatMap(({ skillStruct }) => skillStruct.map(({ skillId }) => skillId)));
  const sounds = [...skills].filter((id) => Config.skill_001[id]).flatMap(soundsOf);
  const { soundManager } = MainManager.gInst();
  const [figures] = await Promise.all([
    loadFigures(sides.flatMap(unitsOf).map(modelOf), skills),
    allOf<void>(sounds, (path, done) => soundManager.loadSkillEff(path, done)),
  ]);
  return figures;
}

/** The figures of fighters, and the effects of skills. */
export async function loadFigures(
  models: readonly number[],
  skills: Iterable<number>,
): Promise<BattleFigures> {
  const known = [...skills].filter((id) => Config.skill_001[id]);
  const [fighters, effects] = await Promise.all([
    figuresAt(models.map((model) => `Monster/${model}`)),
    figuresAt(known.flatMap(effectsOf)),
  ]);
  return { fighters, effects };
}

async function figuresAt(paths: readonly string[]): Promise<SkeletonData[]> {
  const { spineManager } = MainManager.gInst();
  const figures = await allOf<SkeletonData | null>(new Set(paths), (path, done) =>
    spineManager.create(path, done),
  );
  return figures.flatMap((figure) => figure ?? []);
}

function allOf<T>(paths: Iterable<string>, load: (path: string, done: (loaded: T) => void) => void) {
  return Promise.all(Array.from(paths, (path) => new Promise<T>((resolve) => load(path, resolve))));
}

function effectsOf(skillId: number): string[] {
  const { skill_effect = [], sj_effect = [] } = Config.skill_001[skillId] ?? {};
  return [...skill_effect, ...sj_effect].flat().map((id) => `SkillEffect/${Config.texiao_004[id]?.ani_id}`);
}

function soundsOf(skillId: number): string[] {
  const { voice } = Config.skill_001[skillId] ?? {};
  return [soundOf(skillId), ...(voice ? [`skill/${voice}`] : [])];
}
