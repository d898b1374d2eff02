import { Singleton } from '@/layer/run';
import { type FaxiangEntry, FormState } from './FaxiangEntry';

/** In which order law forms are listed. */
export class FaxiangVo extends Singleton {
  /** Those that are or can be activated, then the best ones. */
  sortArr(list: FaxiangEntry[] = []): FaxiangEntry[] {
    const isOpen = ({ statue }: FaxiangEntry) => Number(statue !== FormState.Locked);
    return list.sort((a, b) => isOpen(b) - isOpen(a) || b.cfg.pz - a.cfg.pz || a.cfg.id - b.cfg.id);
  }
}
