/*
 * Prepares the daily deals view in three states: untouched, partly claimed and bought, and all
 * claimed.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { DailyDealsCtrl } from './DailyDealsCtrl';

const id = UIConstEnum.daily_deals;
/**
 * Returns a function, so the message is fed in only when its sample is prepared.
 */
const tell = (getList: number[], buyList: number[]) => () =>
  DailyDealsCtrl.gInst().SC_21800({ actId: id, getList, buyList });

export default {
  DailyDealsView: { prepare: tell([], []), id },
  'DailyDealsView.bought': { prepare: tell([1], [2]), id },
  'DailyDealsView.claimed': { prepare: tell([1, 2, 3, 4], [2, 3, 4]), id },
} satisfies Samples;
