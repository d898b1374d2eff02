/*
 * Looks up a rank's row in `jhrw_113` and passes its id on to set the picture; an unknown rank
 * passes an empty string.
 */
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as Common from '../Common.pkg';

/** The rank on the path of evolution. */
export class RenownComp extends component<typeof Common.RenownComp>('Common', 'RenownComp') {
  setData(rank: number): void {
    CommonManager.setJinHuaUrl(this.imgRenown, Config.jhrw_113?.[rank]?.id ?? '');
  }
}
