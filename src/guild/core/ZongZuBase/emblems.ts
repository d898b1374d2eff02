import { CommonUtils } from '@/ui/widgets/CommonUtils';

/** The constant that lists them. */
const EMBLEMS = 106005;

/** The emblems that a guild can choose from. */
export function emblems(): readonly number[] {
  const [ids] = CommonUtils.getConstCfg(EMBLEMS)?.other ?? [];
  return (ids as readonly number[] | undefined) ?? [];
}
