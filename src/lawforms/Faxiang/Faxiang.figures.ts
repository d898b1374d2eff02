import type { SkeletonSpec } from '@/layer/skeleton/SkeletonData';
import { provideFigures } from '@/ui/figures/figureTables';
import { LAW_FORMS, portraitOf } from './lawForms';

/** Up and down without a jerk. */
const BREATH = Array.from({ length: 17 }, (_, pose) => -8 * Math.sin((pose * Math.PI) / 8));

function rising(picture: string): SkeletonSpec {
  return {
    bones: [{ name: 'form', at: [0, 0], picture: { sprite: `lawforms/${picture}` } }],
    animations: [
      {
        name: 'Idle',
        seconds: Infinity,
        motions: { form: { start: 0, seconds: 6, y: BREATH, after: 'repeats' } },
      },
    ],
  };
}

provideFigures({
  effects: Object.fromEntries(
    LAW_FORMS.map(({ picture }, index) => [`lihui/${portraitOf(index)}`, rising(picture)]),
  ),
});
