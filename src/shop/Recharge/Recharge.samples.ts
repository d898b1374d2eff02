/*
 * Opens the jade page as a sample, by its id.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

export default { RechargeView: { id: UIConstEnum.recharge } } satisfies Samples;
