/*
 * Prepares two samples of the bowl's window, the second with one claim left of kind 2 and none of
 * the others.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { JbpCtrl } from './JbpCtrl';

const id = UIConstEnum.jbp;

export default {
  JbpView: { id },
  'JbpView.claimed': {
    prepare: () =>
      JbpCtrl.gInst().SC_30250({ info: [1, 2, 3].map((key) => ({ key, value: Number(key === 2) })) }),
    id,
  },
} satisfies Samples;
