import { Singleton } from '@/layer/run';
import { type AttributeList, attrCombin } from '@/tables/attributeLists';
import { Activation, type FabaoEntry } from './FabaoEntry';

/** In which order artefacts are listed, and what attributes add up to. */
export class FabaoVo extends Singleton {
  /** Those taken along first, then those that are or can be activated, then the best ones. */
  sortArr(list: FabaoEntry[] = []): FabaoEntry[] {
    return list.sort(
      (a, b) =>
        Number(b.post > 0) - Number(a.post > 0) ||
        Number(b.statue !== Activation.Locked) - Number(a.statue !== Activation.Locked) ||
        b.cfg.pinzhi - a.cfg.pinzhi ||
        a.cfg.fbid - b.cfg.fbid,
    );
  }

  sumSameKeyValues(pairs: AttributeList): Map<number, number> {
    return new Map(attrCombin([pairs]));
  }
}
