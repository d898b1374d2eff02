import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from './constants';

/** The emblems that a guild can choose from. */
export function emblems(): readonly number[] {
  const [ids] = CommonUtils.getConstCfg(Constant.Emblems)?.other ?? [];
  return (ids as readonly number[] | undefined) ?? [];
}
