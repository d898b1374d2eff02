/*
 * Gives the ids by which the two screens are opened as samples.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

export default {
  NiuDanView: { id: UIConstEnum.NiuDang_Main },
  NiuDanDaiJingQuanView: { id: UIConstEnum.NiuDang_DaiJingQuan },
} satisfies Samples;
