/*
 * Prepares the trial page in four states, one for each line. Every sample first calls comeFar,
 * which sets the stage and hands the controller a complete answer, and then names the line's id to
 * open.
 */
import type { Samples } from '@test/samples';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SC_30402 } from './DailyTrial.messages';
import { DailyTrialCtrl } from './DailyTrialCtrl';
import { DIFFICULTIES } from './difficulties';

/**
 * Spread into each line; only values written after the spread replace these, as for type 3.
 */
const counts = { residueFreeNum: 2, residueBuyNum: 3, useBuyNum: 0 };

/**
 * The default lies beyond the stages at which the lines open; 1007 is just the one for the
 * experience line.
 */
function comeFar(stage = 2010): void {
  MainLineGuajiVo.gInst().setCurGuankaId(stage);
  const dailyTrialData = [
    { type: 1, level: 13, getNodeList: [2, 4, 6, 8, 10], ...counts },
    { type: 2, level: 0, getNodeList: [], ...counts },
    { type: 3, level: 5, getNodeList: [2, 4], ...counts, residueFreeNum: 0, useBuyNum: 1, residueBuyNum: 2 },
    { type: 4, level: DIFFICULTIES, getNodeList: [2, 4, 6, 8], ...counts },
  ];
  // Goes through the controller's own handler, so that its map and red dots are filled as in play.
  DailyTrialCtrl.gInst().SC_30402(SC_30402.create({ dailyTrialData }));
}

const { daily_trial, daily_trial_exp, daily_trial_equip, daily_trial_soul } = UIConstEnum;

export default {
  DailyTrialView: { prepare: () => comeFar(), id: daily_trial },
  'DailyTrialView.new': { prepare: () => comeFar(1007), id: daily_trial_exp },
  'DailyTrialView.priced': { prepare: () => comeFar(), id: daily_trial_equip },
  'DailyTrialView.cleared': { prepare: () => comeFar(), id: daily_trial_soul },
} satisfies Samples;
