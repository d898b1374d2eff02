import type { SkeletonSpec } from '@/layer/skeleton/SkeletonData';
import { provideFigures } from '@/ui/figures/figureTables';
import { type Line, movingPieces, type Piece } from '@/ui/figures/movingPieces';
import { auraOf, LAW_FORMS, portraitOf } from './lawForms';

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

/** Rises from the ground beside the form, now here, now there. */
function risesBeside(piece: Piece): Line[] {
  return [-270, 230, -150, 290, -220, 160].map((x, index) => [
    piece,
    index * 700,
    4200,
    `O+${x}+190 → O+${x}+150`.replaceAll('+-', '-'),
    [0.5, 1.1, 1.2, 1.2],
    0,
    [0, 0.9, 0.7, 0],
    'repeats',
  ]);
}

/** Shines up and fades, at its own pace. */
const gleam = (x: number, y: number, seconds: number): Line => [
  'ui/star-flash',
  0,
  seconds * 1000,
  `O+${x}+${y}`.replaceAll('+-', '-'),
  [0.2, 0.5, 0.2, 0.2],
  [0, 40],
  [0, 0.9, 0, 0],
  'repeats',
];

provideFigures({
  effects: {
    ...Object.fromEntries(
      LAW_FORMS.flatMap(({ picture, aura }, index) => [
        [`lihui/${portraitOf(index)}`, rising(picture)],
        [`UI/${auraOf(index)}`, movingPieces(risesBeside(aura))],
      ]),
    ),
    /** Behind the grand prize of the draw. */
    'UI/241': movingPieces([['ui/rays-soft', 0, 24_000, 'O', 0.9, [0, 360], 0.8, 'repeats']]),
    /** Between the others. */
    'UI/242': movingPieces([gleam(0, 0, 3.1), gleam(18, 30, 4.3)]),
    /** Below the row of law forms. */
    'UI/243': movingPieces([
      gleam(-310, 372, 3),
      gleam(-150, 428, 3.7),
      gleam(60, 384, 4.4),
      gleam(270, 422, 5.2),
    ]),
  },
});
