/*
 * Gives the `FightSkin` sample a `prepare` step that calls `CS_707`.
 */
import type { Samples } from '@test/samples';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';

const RECORDINGS = 102;

export default {
  FightSkin: { prepare: () => GlobalCtrl.gInst().CS_707(RECORDINGS, 1), seconds: 12 },
} satisfies Samples;
