import { CommonUtils } from '@/ui/widgets/CommonUtils';

/** A stage as its seal names it. */
export function stageName(stage: number): string {
  return `${CommonUtils.SectionToChinese(stage) || '初'}重`;
}
