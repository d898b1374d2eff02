import type { Beast } from '@/ui/figures/beasts/rigOf';
import { kindCalled, kindOf } from '../YiShou/kinds';

export interface PetSkin {
  readonly id: number;
  readonly kind: number;
  /** Its figure. */
  readonly coat: Beast;
  readonly name: string;
  readonly quality: number;
  /** What it is made of; 0 for what everybody has. */
  readonly item: number;
  readonly tag: string;
}

/** Ids of skins begin with that of their kind. */
const PLACES = 100;
const FIRST_ITEM = 1211;

/** Beasts with other coats, the finest first. */
const COATS: readonly (readonly [beast: Beast, coat: Beast, name: string, quality: number, tag?: string])[] =
  [
    ['jiuwei', 'jiuwei@205', '霜月九尾', 7],
    ['jiuwei', 'jiuwei@120', '青丘碧影', 5, 'limited'],
    ['jiuwei', 'jiuwei@290', '紫云仙狐', 6],
    ['fenghuang', 'fenghuang@190', '玄冰凤凰', 7],
    ['qinglong', 'qinglong@175', '赤焰神龙', 6],
    ['kun', 'kun-coral', '珊瑚海鲲', 5],
    ['kun', 'kun-violet', '紫霞云鲲', 6],
  ];

const OWN_QUALITY = 3;

/** What the beasts look like by nature. */
const own = [...new Set(COATS.map(([beast]) => beast))].map((beast): PetSkin => {
  const { id: kind, name } = kindOf(beast);
  return { id: kind * PLACES, kind, coat: beast, name, quality: OWN_QUALITY, item: 0, tag: '' };
});

export const PET_SKINS: readonly PetSkin[] = [
  ...own,
  ...COATS.map(([beast, coat, name, quality, tag = ''], index): PetSkin => {
    const kind = kindCalled(beast);
    return { id: kind * PLACES + index + 1, kind, coat, name, quality, item: FIRST_ITEM + index, tag };
  }),
];
