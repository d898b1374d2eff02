/*
 * Prepares two samples of the screen: the third day with two gifts claimed, and the first with
 * none.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { EightLoginCtrl } from './EightLoginCtrl';

const id = UIConstEnum.eight_login;
/**
 * Returns a function, so the controller is fed only when the sample is prepared.
 */
const onDay = (loginDays: number, dayList: number[]) => () =>
  EightLoginCtrl.gInst().SC_10140({ loginDays, dayList });

export default {
  EightLoginView: { prepare: onDay(3, [1, 2]), id },
  'EightLoginView.first': { prepare: onDay(1, []), id },
} satisfies Samples;
