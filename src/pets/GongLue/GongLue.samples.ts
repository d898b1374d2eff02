/*
 * Names the id under which GongLueView opens as a sample.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

export default { GongLueView: { id: UIConstEnum.gong_lue } } satisfies Samples;
