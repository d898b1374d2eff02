/*
 * Gives both view layouts a sample under their screen ids.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '../ids/UIConstEnum';

export default {
  ViewLoadUI: { id: UIConstEnum.load_ui, sweep: 'once' },
  ViewTemp: { id: UIConstEnum.temp },
} satisfies Samples;
