import { Config, type Row } from '@/tables/Config';
import { PassKind } from '@/tables/PassKind';
import { claimState } from '@/ui/widgets/items/claimState';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import { DemonTowerCtrl } from './DemonTowerCtrl';
import { DemonTowerZhanlingVo } from './DemonTowerZhanlingVo';

type Step = Row<'jcytzl_213'>;

const steps = () => Object.values(Config.jcytzl_213);

/** The levels that are reached, and the next one. */
export function shownLevels(): number[] {
  const { towerId } = DemonTowerCtrl.gInst();
  const next = steps().findIndex(({ tongguan }) => tongguan > towerId);
  const shown = next < 0 ? steps() : steps().slice(0, next + 1);
  return [...new Set(shown.map(({ qs }) => qs))];
}

/** Where the next claim will be; the last level once everything is claimed. */
export function levelToClaim(): number {
  return (steps().find(({ tongguan }) => !isClaimed(tongguan)) ?? steps().at(-1))?.qs ?? 1;
}

/** The row that tells of a level's purchase. */
export function offerOf(level: number): Row<'zl_010'> | undefined {
  return Object.values(Config.zl_010).filter(({ lx }) => lx === PassKind.DemonTower)[level - 1];
}

export function isBought(level: number): boolean {
  return DemonTowerCtrl.gInst().buyWarOrderAdv.includes(offerOf(level)?.qs ?? 0);
}

export function stepsOf(level: number): DemonTowerZhanlingVo<Step>[] {
  const lock = !isBought(level);
  return steps()
    .filter(({ qs }) => qs === level)
    .map((cfg) => Object.assign(DemonTowerZhanlingVo.create(freeStateOf(cfg), cfg), { lock }));
}

function freeStateOf({ tongguan }: Step): ClaimState {
  return claimState(isClaimed(tongguan), DemonTowerCtrl.gInst().towerId >= tongguan);
}

/** With its first claim a paid track brings all that its level has reached. */
export function paidStateOf({ qs, tongguan }: Step, free: ClaimState): ClaimState {
  if (!isBought(qs)) return ClaimState.Idle;
  if (DemonTowerCtrl.gInst().warOrderAdvFirst.includes(qs)) return free;
  return claimState(false, isReached(tongguan));
}

/** Whether a level has something to claim. */
export function isWaiting(level: number): boolean {
  return stepsOf(level).some(
    ({ cfg, statue }) => statue === ClaimState.Ready || paidStateOf(cfg, statue) === ClaimState.Ready,
  );
}

function isClaimed(floor: number): boolean {
  return (DemonTowerCtrl.gInst().warOrderReceiveId ?? 0) >= floor;
}

function isReached(floor: number): boolean {
  return isClaimed(floor) || DemonTowerCtrl.gInst().towerId >= floor;
}
