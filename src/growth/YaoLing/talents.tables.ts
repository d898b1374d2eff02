import type { AttributeList } from '@/tables/attributeLists';
import type { GoodsList } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { DEW, SAND } from './spirits';

declare module '@/tables/Tables' {
  interface Tables {
    yltf_268: yltf_268;
    yltfct_268: yltfct_268;
    yltfgm_268: yltfgm_268;
  }

  /** Slots for talents. */
  interface yltf_268 {
    readonly id: number;
    /** The star that opens it. */
    readonly ylxj: number;
  }

  interface yltfct_268 {
    readonly id: number;
    /** From 1 to 7. */
    readonly quality: number;
    /** Its rarity, from 1 to 3. */
    readonly xyd: number;
    /** The attribute that it raises, and by how much at most. */
    readonly sx: number;
    readonly sxz: number;
  }

  /** What it gives to have so many talents of a quality. */
  interface yltfgm_268 {
    readonly id: number;
    readonly quality: number;
    readonly number: number;
    readonly attr: AttributeList;
  }
}

/** What talents raise, by their rarity, and by how much in the lowest quality. */
const RAISED = [
  [
    [101, 1600],
    [102, 200],
    [103, 90],
    [104, 90],
  ],
  [
    [201, 200],
    [202, 200],
    [203, 250],
    [204, 250],
  ],
  [
    [205, 150],
    [208, 120],
    [401, 180],
    [402, 180],
  ],
] as const;
const QUALITIES = [3, 4, 5, 6, 7];
const LOWEST = 2;

const RESONANCES = [
  [3, 10],
  [4, 16],
  [5, 24],
  [6, 32],
  [7, 40],
] as const;

const refine = (id: number, ...other: GoodsList) => ({ id, other });

export default {
  yltf_268: [1, 2, 3, 5].map((ylxj, index) => ({ id: index + 1, ylxj })),
  yltfct_268: QUALITIES.flatMap((quality) =>
    RAISED.flatMap((attributes, rarity) =>
      attributes.map(([sx, value], place) => ({
        id: 100 * quality + 10 * (rarity + 1) + place,
        quality,
        xyd: rarity + 1,
        sx,
        sxz: value * (quality - LOWEST),
      })),
    ),
  ),
  yltfgm_268: RESONANCES.map(([quality, number], index) => ({
    id: index + 1,
    quality,
    number,
    attr: [201, 202, 203, 204].map((id) => [id, 120 * (index + 1)] as const),
  })),
  xtcs_206: [
    refine(214_901, [1, SAND, 8]),
    refine(214_902, [1, DEW, 2]),
    refine(214_903, [1, SAND, 4]),
    refine(214_904, [1, SAND, 6]),
  ],
} satisfies TableRows;
