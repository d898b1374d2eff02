import { FaxiangCtrl } from './FaxiangCtrl';
import { type FaxiangEntry, FormState } from './FaxiangEntry';
import { FaxiangVo } from './FaxiangVo';

/** The form that the upgrade screen shows. */
export function shownForm(): FaxiangEntry | undefined {
  const { faxiangInfo, selectFxId } = FaxiangCtrl.gInst();
  return faxiangInfo?.[selectFxId];
}

/** The activated one before or behind it. */
export function neighbourOf(id: number, by: 1 | -1): FaxiangEntry | undefined {
  const entries = Object.values(FaxiangCtrl.gInst().faxiangInfo ?? {});
  const active = FaxiangVo.gInst().sortArr(entries.filter(({ statue }) => statue === FormState.Active));
  return active[active.findIndex(({ cfg }) => cfg.id === id) + by];
}
