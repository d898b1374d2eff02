import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

export default {
  ModelwarView: { id: UIConstEnum.MainLineChallenge, seconds: 2 },
} satisfies Samples;
