/*
 * Lays out the trial's result: the common damage result with a button below, which the view finds
 * as `btn_sure`.
 */
import { damageResult } from '@/battle/JieSuan/damageResult.layout';
import { layout, middle, use } from '@/layer/layout';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';

export const NorthFishJieSuanView = layout({
  size: [720, 1280],
  opaque: false,
  children: middle({
    ...damageResult,
    btn_sure: use<ComBtn0>('Common/ComBtn0', { at: [200, 1120], size: [320, 80], title: '确定' }),
  }),
});
