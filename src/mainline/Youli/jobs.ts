import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { type GoodsList, JADE, STONES } from '@/tables/GoodsList';

interface Job {
  readonly name: string;
  readonly quality: number;
  readonly minutes: number;
  /** One of the pets needs so many. */
  readonly star: number;
  readonly reward: GoodsList[number];
}

const job = (
  name: string,
  quality: number,
  minutes: number,
  star: number,
  ...reward: GoodsList[number]
): Job => ({ name, quality, minutes, star, reward });

/** What pets are sent out for, by the numbers of the kinds from 1 on: the rarest come last. */
export const JOBS: readonly Job[] = [
  job('巡视药田', 1, 60, 1, 1, 1120, 5),
  job('湖心采莲', 1, 60, 1, 1, 1118, 8),
  job('溪畔拾贝', 1, 60, 1, 1, 1125, 3),
  job('月下采露', 2, 90, 1, 1, 3_100_010, 40),
  job('竹海听风', 2, 90, 2, 1, 1201, 80),
  job('云山采茶', 2, 90, 2, 1, 1123, 3),
  job('护送商队', 3, 120, 2, 1, 1101, 2),
  job('海市寻珍', 3, 120, 3, STONES, 0, 30_000),
  job('火山采晶', 4, 150, 3, 1, 1202, 60),
  job('深谷寻剑', 4, 150, 3, 1, 3_100_040, 60),
  job('雪岭寻踪', 5, 180, 4, 1, 1124, 12),
  job('昆仑寻玉', 6, 240, 5, JADE, 0, 100),
];

/** The currency that jobs take, and the item that changes the board. */
export const TOUR_ITEMS = { points: AttrNameConst.you_li_zhi, permit: 1221 } as const;
