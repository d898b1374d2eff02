import { FaxiangCtrl } from './FaxiangCtrl';
import { type FaxiangEntry, FormState } from './FaxiangEntry';
import type { FaxiangUpView } from './FaxiangUpView';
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

type Page = Pick<FaxiangUpView, 'leftBtn' | 'rightBtn' | 'spineComp' | 'spineEff'>;

/** Draws a form on its page, between the ways to its neighbours. */
export function drawForm({ leftBtn, rightBtn, spineComp, spineEff }: Page, { cfg }: FaxiangEntry): void {
  leftBtn.greyed = !neighbourOf(cfg.id, -1);
  rightBtn.greyed = !neighbourOf(cfg.id, 1);
  spineComp.setLiHui({ id: cfg.lihui });
  spineEff.setEff({ id: cfg.effect });
}
