import { kindCalled } from '@/pets/YiShou/kinds';
import type { Beast } from '@/ui/figures/beasts/rigOf';
import { eventIndex } from './ZhuXianJIanConst';

const { npc, jynpc, box, zl, fh, yssx, yxsx, xjsr, szys } = eventIndex;

/** What lies under the cells of a layer, and who guards it: pets by their kinds, all else by pictures. */
export interface Find {
  readonly id: number;
  readonly layer: number;
  readonly kind: eventIndex;
  readonly pet?: number;
  readonly picture?: string;
  /** How many cells hide it. */
  readonly count: number;
}

type Hidden = Omit<Find, 'id' | 'layer'>;

/** By layer: three common enemies, the elite and the guardian. */
const ENEMIES: readonly (readonly Beast[])[] = [
  ['yutu', 'dangkang', 'bifang', 'zhuyan', 'qiongqi'],
  ['fuzhu', 'chenghuang', 'gudiao', 'kuiniu', 'xiangliu'],
  ['jingwei', 'pixiu', 'tianma', 'tengshe', 'taowu'],
  ['xiezhi', 'zhuque', 'dapeng', 'youlang', 'hundun'],
];
const RANKS = [npc, npc, npc, jynpc, szys];

const THINGS: readonly Hidden[] = [
  { kind: box, picture: 'chest', count: 4 },
  { kind: zl, picture: 'elder', count: 2 },
  { kind: fh, picture: 'revival', count: 1 },
  { kind: yssx, picture: 'beast-star', count: 2 },
  { kind: yxsx, picture: 'spirit-star', count: 1 },
  { kind: xjsr, picture: 'merchant', count: 1 },
];

export const FINDS: readonly Find[] = ENEMIES.flatMap((beasts, index) => {
  const layer = index + 1;
  const enemies = RANKS.map((kind, place): Hidden => {
    return { kind, pet: kindCalled(beasts[place] ?? 'yutu'), count: kind === szys ? 0 : 2 };
  });
  return [...enemies, ...THINGS].map((hidden, place) => ({ ...hidden, layer, id: 100 * layer + place + 1 }));
});
