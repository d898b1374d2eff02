/*
 * Opens the recorded battles by asking the zone for stage 1 of demon_tower.
 */
import type { Samples } from '@test/samples';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

export default {
  ComVideoView: { prepare: () => GlobalCtrl.gInst().CS_30901(UIConstEnum.demon_tower, 1) },
} satisfies Samples;
