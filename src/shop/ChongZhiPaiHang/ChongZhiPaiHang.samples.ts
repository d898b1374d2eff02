/*
 * Lists the ranking's view as a sample under its activity id.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

const id = UIConstEnum.ChongZhiPaiHang;

export default {
  ChongZhiPaiHangView: { id, seconds: 1 },
} satisfies Samples;
