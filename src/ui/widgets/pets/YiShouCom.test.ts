/*
 * Fills single pet cells from small config tables and compares their frame, head, marks and
 * readable text with what each case expects. Every row of the case table fills a new cell through
 * one of its setters and then empties it with null, so that a cell which is used again keeps
 * nothing of the pet before. The star rows decide the frames: star 4 gives quality 3, star 21
 * gives quality 6.
 */
import { User } from '@test/harness/User';
import { startWidgets } from '@test/startWidgets';
import { beforeEach, expect, test } from 'vitest';
import { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { YiShouCom } from './YiShouCom';

const [FOX, CORE_FOX, ROBE] = [10, 20, 9];
const fox = { head: 'fox', zhenying: 2, qiangdu: 6, star: 4 };
const user = new User();

beforeEach(() =>
  startWidgets({
    yishou_209: [
      { ID: FOX, ...fox },
      { ID: CORE_FOX, ...fox, hexin: 1 },
    ],
    ysstar_209: [
      { ID: 4, color: 3 },
      { ID: 21, color: 6 },
    ],
    yspf_209: [{ ID: ROBE, head: 'robe' }],
    yshysj_209: [{ ID: 2, pz: 1, hy: 5 }],
  }),
);

const pet = (id = FOX, fields: Partial<YiShouVo> = {}) => Object.assign(YiShouVo.create(id), fields);

const MARKS = ['realmImg', 'strengthImg', 'hxImg', 'jieComp', 'starList', 'numLb'] as const;

/**
 * A mark counts only if it is shown and has something in it: a loader without an address and a
 * list without items are left out, though nobody has hidden them.
 */
function marksOf(cell: YiShouCom): string[] {
  return MARKS.filter((name) => {
    const mark = cell[name];
    return mark._shown && !('url' in mark && mark.url === '') && !('numItems' in mark && !mark.numItems);
  });
}

const frame = (quality: number) => CommonManager.getCommonUrl(`grid${quality}`);

// In the chaos case hy_lv 2 leads to the row with hy 5, hence the text "5"; its star 0 falls back
// to the pet's own 4. The camp case has no strengthImg because setData1 passes no grade.
test.each<[string, (cell: YiShouCom) => void, frame: number, head: string, marks: string[], text: string]>([
  ['a pet', (cell) => cell.setData(pet()), 3, 'fox', ['realmImg', 'strengthImg', 'starList'], ''],
  [
    'a core pet in its skin, at other stars',
    (cell) => cell.setData(pet(CORE_FOX, { skin_id: ROBE }), 21),
    6,
    'robe',
    ['realmImg', 'strengthImg', 'hxImg', 'starList'],
    '',
  ],
  [
    'a chaos pet with its stage',
    (cell) => cell.setData(pet(FOX, { hy_lv: 2 }), 0, 0, true),
    3,
    'fox',
    ['realmImg', 'strengthImg', 'jieComp', 'starList'],
    '5',
  ],
  [
    'several',
    (cell) => cell.setVoNumber(pet(), 3),
    3,
    'fox',
    ['realmImg', 'strengthImg', 'starList', 'numLb'],
    '3',
  ],
  ['any pet of a camp', (cell) => cell.setData1(2, 21, 2), 6, '0', ['realmImg', 'starList', 'numLb'], '2'],
])('a cell shows %s, and nothing of it afterwards', (_, show, quality, head, marks, text) => {
  const cell = YiShouCom.createInstance();
  show(cell);
  expect([cell.gridBg.url, cell.iconImg.url]).toEqual([frame(quality), `hero/${head}`]);
  expect([marksOf(cell), user.read(cell)]).toEqual([marks, text]);
  cell.setData(null);
  expect([cell.gridBg.url, cell.iconImg.url, marksOf(cell)]).toEqual([frame(4), '', []]);
});

test('an owner may choose the head', () => {
  const cell = YiShouCom.createInstance();
  // This must come before setData, which reads the flag while it chooses the head.
  cell.isReset = false;
  CommonManager.setHeroHeadUrl(cell.iconImg, 'robe');
  cell.setData(pet());
  expect(cell.iconImg.url).toBe('hero/robe');
});
