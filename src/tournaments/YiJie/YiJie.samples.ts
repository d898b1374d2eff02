/*
 * Opens the hub twice: on its default page, and with tabIndex 0 on the cross-zone one.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

export default {
  YiJieEntry: { id: UIConstEnum.Yijie, seconds: 2 },
  'YiJieEntry.cross': { id: UIConstEnum.Yijie, data: { tabIndex: 0 }, seconds: 2 },
} satisfies Samples;
