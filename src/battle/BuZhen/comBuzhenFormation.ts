/*
 * Fills one row of the aura list from the table zhenying_603, in full colours or faded.
 */
import { registered } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as BuZhen from './BuZhen.pkg';

/**
 * Replaces the colours inside the texts' own tags when a row is faded.
 */
const FADED = '#87818b';

/** An aura: what it needs and what it gives. */
@registered
export class comBuzhenFormation extends component<typeof BuZhen.comBuzhenFormation>(
  'BuZhen',
  'comBuzhenFormation',
) {
  setData(auraId: number, isFaded: boolean): void {
    const row = Config.zhenying_603[auraId];
    // An unknown id leaves the row as it was, including what an earlier aura put there.
    if (!row) return;
    const shown = (text: string) => (isFaded ? CommonUtils.replaceAllColorTags(text, FADED) : text);
    this.txt_name.text = shown(row.name);
    this.txt_desc.text = shown(row.desc);
    this.txt_attrdesc.text = shown(row.buff);
    this.img_zhenshi.url = CommonManager.getCommonUrl(`zhenshi_${auraId}`) ?? '';
    this.greyed = isFaded;
  }
}
