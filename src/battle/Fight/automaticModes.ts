/*
 * Decides for a battle report whether to go straight to the result and whether to leave out even
 * that. Both questions look up the report's sysid in a table of their own, and a system without an
 * entry gets false. isClosedAtOnce is more than a question: for the two towers it can also start
 * the way on or end the automatic climb, so ask it once per report.
 */
import { TiandiBangCtrl } from '@/arenas/TiandiBang/TiandiBangCtrl';
import { XiuLuoZhanChangVo } from '@/arenas/XiuLuoZhanChang/XiuLuoZhanChangVo';
import { findInstance } from '@/layer/classes';
import { DemonTowerCtrl } from '@/mainline/DemonTower/DemonTowerCtrl';
import { SiXiangTaCtrl } from '@/mainline/SiXiangTa/SiXiangTaCtrl';
import { SiXiangTaVo } from '@/mainline/SiXiangTa/SiXiangTaVo';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { getWinInfo } from '@/ui/widgets/common/battleReports';
import { detailsOf } from './detailsOf';
import type { SC_690 } from './Fight.messages';

const LAST_BOUT = 2;

const FINISHED_AT_ONCE: Readonly<Record<number, () => boolean | undefined>> = {
  [UIConstEnum.tiandibang]: () => TiandiBangCtrl.gInst().isSkip,
  // The controller may not exist; then the battle isn't shortened.
  [UIConstEnum.zhuxianjianzhen]: () => findInstance('ZhuXianJianZhenCtrl')?.isSkip,
  [UIConstEnum.demon_tower]: () => DemonTowerCtrl.gInst().isSkip,
  [UIConstEnum.xiuLuoZhanchang_Main]: () => XiuLuoZhanChangVo.gInst().getJumpState() === 1,
  [UIConstEnum.SixiangTa_MainView]: () => SiXiangTaVo.gInst().isAutoChallenge,
};

const CLOSED_AT_ONCE: Readonly<Record<number, (report: SC_690) => boolean | undefined>> = {
  [UIConstEnum.qiecuo]: (report) => detailsOf<{ record: boolean }>(report).record === true,
  [UIConstEnum.demon_tower]: climbOn,
  [UIConstEnum.SixiangTa_MainView]: challengeOn,
  [UIConstEnum.DianFengDuiJue_Main]: () => {
    const duel = findInstance('DianFengDuiJueVo');
    // Just replays of this duel close by themselves, from index 2 on; at 0 or 1 the answer is
    // false.
    return duel?.isHuifang && duel.getHuiFangIndex() >= LAST_BOUT;
  },
};

/** Whether the player has chosen to see no more than the result of such battles. */
export function isFinishedAtOnce({ record, sysid }: SC_690): boolean {
  // A report whose record isn't 0 is played in full, whatever the player has chosen for the
  // system.
  return record === 0 && Boolean(FINISHED_AT_ONCE[sysid]?.());
}

/** Whether a battle closes without a result. What climbs on by itself does so here, and stops at a defeat. */
export function isClosedAtOnce(report: SC_690): boolean {
  return Boolean(CLOSED_AT_ONCE[report.sysid]?.(report));
}

function climbOn(report: SC_690): boolean {
  const tower = DemonTowerCtrl.gInst();
  // Without the skip, the battle ends in the ordinary way and nothing is changed here.
  if (!tower.isSkip) return false;
  const hasWon = Boolean(getWinInfo(report));
  // A win hands its details on and closes. A defeat switches the skip off, and it closes just if
  // the tower isn't on show.
  if (hasWon) tower.challengeBack(detailsOf(report));
  else tower.isSkip = false;
  return hasWon || isElsewhere(UIConstEnum.demon_tower);
}

function challengeOn(report: SC_690): boolean {
  const towers = SiXiangTaVo.gInst();
  if (!towers.isAutoChallenge) return false;
  const hasWon = Boolean(getWinInfo(report));
  // A win changes nothing here and just closes. A defeat sends the 0 and ends the automatic
  // challenge; the result is then shown if the tower's view is open.
  if (!hasWon) {
    SiXiangTaCtrl.gInst().CG31827(0);
    towers.isAutoChallenge = false;
  }
  return hasWon || isElsewhere(UIConstEnum.SixiangTa_Challge);
}

/** Who reads his mail meanwhile finds the end of the climb when he comes back. */
const isElsewhere = (tower: number) => !ViewMgr.gInst().isShowById(tower, true);
