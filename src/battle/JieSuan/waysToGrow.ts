import { CommonUtils } from '@/ui/widgets/CommonUtils';

const WAYS = 101110;

/** The systems that make a player stronger. */
export function waysToGrow(): readonly number[] {
  return CommonUtils.getConstCfg(WAYS)?.other?.[0] ?? [];
}
