/*
 * Shows the resonance screen by its id alone, since it opens without data.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

export default { ResonanceView: { id: UIConstEnum.gongming } } satisfies Samples;
