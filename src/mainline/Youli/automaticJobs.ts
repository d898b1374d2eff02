import { TeQuanType } from '@/core/enums/ComConst';
import { LocalStorageUtils } from '@/core/storage/LocalStorageUtils';
import { parseJson } from '@/core/utils/parseJson';
import { Config } from '@/tables/Config';
import { Accepted } from './times';
import type { TourStruct } from './Youli.messages';
import { YouliCtrl } from './YouliCtrl';

const { youli_aotu: SWITCH, youli_aotu_data: QUALITIES } = LocalStorageUtils;
const FIRST_LEVEL = 1;

/** Whether pets leave for new jobs by themselves. */
export function isAutomatic(): boolean {
  return LocalStorageUtils.gInst().getItem(SWITCH) === '1';
}

export function setAutomatic(isOn: boolean): void {
  LocalStorageUtils.gInst().setItem(SWITCH, isOn ? '1' : '0');
}

/** The qualities of the jobs for which they leave. */
export function loadQualities(): number[] {
  const stored = parseJson(LocalStorageUtils.gInst().getItem(QUALITIES) ?? '');
  return Array.isArray(stored) ? stored.map(Number) : [];
}

export function saveQualities(qualities: readonly number[]): void {
  LocalStorageUtils.gInst().setItem(QUALITIES, JSON.stringify(qualities));
}

/** The VIP level that lets them. */
export function levelOfAutomatic(): number {
  const row = Object.values(Config.zzvtq_224).find(
    ({ tqlx, sfx }) => tqlx === TeQuanType.autoOrder && sfx === FIRST_LEVEL,
  );
  return row?.zzdj ?? 0;
}

/** Sends pets to the chosen jobs that a board offers, to the best first. */
export function beginJobs(board: readonly TourStruct[]): void {
  const store = YouliCtrl.gInst();
  const qualityOf = ({ id }: TourStruct) => Config.yljc_221[id]?.pz ?? 0;
  const offered = board.filter(({ acceptTime }) => acceptTime === Accepted.Never);
  const chosen = offered.filter((job) => store.checkArrAuto.includes(qualityOf(job)));
  for (const job of chosen.sort((a, b) => qualityOf(b) - qualityOf(a))) store.autoYouli(job);
}
