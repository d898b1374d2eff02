import type { Samples } from '@test/samples';
import { UIConstEnum } from '../ids/UIConstEnum';

export default {
  ViewLoadUI: { id: UIConstEnum.load_ui },
  ViewTemp: { id: UIConstEnum.temp },
} satisfies Samples;
