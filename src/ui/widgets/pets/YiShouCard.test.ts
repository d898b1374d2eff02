/*
 * Fills a card from small tables and checks its pictures, texts and visible marks for three pets.
 * The quality comes from the star row: star 4 gives colour 4, too low to glow, and star 21 gives
 * 7, which glows.
 */
import { startWidgets } from '@test/startWidgets';
import { beforeEach, expect, test } from 'vitest';
import { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { YiShouCard } from './YiShouCard';

const [FOX, CHAOS_FOX, ROBE] = [10, 20, 9];
const fox = { name: '九尾狐', card: 'fox', zhenying: 2, zhiye: 3, qiangdu: 6, star: 4 };

beforeEach(() =>
  startWidgets({
    yishou_209: [
      { ID: FOX, ...fox },
      { ID: CHAOS_FOX, ...fox, zhenying: 5, star: 21 },
    ],
    ysstar_209: [
      { ID: 4, color: 4 },
      { ID: 21, color: 7 },
    ],
    yspf_209: [{ ID: ROBE, card: 'robe' }],
    yshysj_209: [{ ID: 2, pz: 1, hy: 5 }],
  }),
);

/**
 * The filter below keeps this order, so the expected marks of each case must follow it.
 */
const MARKS = ['battleImg', 'hxImg', 'jieComp', 'head', 'spineComp'];

test.each<
  [string, pet: number, fields: Partial<YiShouVo>, skin: number, pictures: string[], marks: string[]]
>([
  ['a pet at home', FOX, {}, 0, ['hero_card/4', 'hero_card/fox'], []],
  ['a pet on duty in a skin', FOX, { pos: 3 }, ROBE, ['hero_card/4', 'hero_card/robe'], ['battleImg']],
  ['a chaos pet', CHAOS_FOX, { hy_lv: 2 }, 0, ['hero_card/7', 'hero_card/fox'], ['jieComp', 'spineComp']],
])('%s on its card', (_, id, fields, skin, pictures, marks) => {
  const card = YiShouCard.createInstance();
  card.setData(Object.assign(YiShouVo.create(id), { lev: 80, ...fields }), skin);
  expect([card.cardBg.url, card.cardImg.url]).toEqual(pictures);
  expect([card.names.nameLb.text, card.levelLb.text]).toEqual(['九尾狐', '80级']);
  // Some marks, such as `jieComp`, are children of `names`, so a name not found on the card is
  // looked up there.
  expect(MARKS.filter((name) => (card.getChild(name) ?? card.names.getChild(name))?.visible)).toEqual(marks);
});
