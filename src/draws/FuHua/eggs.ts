import { IncubationType } from './IncubationType';

interface Egg {
  readonly type: IncubationType;
  /** Its figure, among the monsters. */
  readonly model: number;
  readonly sprite: string;
  /** What it is in the bag; friends' eggs are paid with friendship. */
  readonly item?: readonly [id: number, name: string];
}

const { Advanced, Friendly, CampXuanyuan, CampJiuLi, CampHuangShu, CampGuShen } = IncubationType;

/** What hatches. */
export const EGGS: readonly Egg[] = [
  { type: Advanced, model: 3011, sprite: 'spirit', item: [1301, '灵兽蛋'] },
  { type: Friendly, model: 3012, sprite: 'common' },
  { type: CampXuanyuan, model: 3013, sprite: 'fire', item: [1303, '轩辕兽蛋'] },
  { type: CampJiuLi, model: 3014, sprite: 'water', item: [1304, '九黎兽蛋'] },
  { type: CampHuangShu, model: 3015, sprite: 'wood', item: [1305, '荒兽蛋'] },
  { type: CampGuShen, model: 3016, sprite: 'earth', item: [1306, '古神兽蛋'] },
];
