/*
 * Ties the sample of BagView to the bag's window id.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

export default { BagView: { id: UIConstEnum.bag } } satisfies Samples;
