/*
 * Checks how a pet takes over server records and when it reports that it can be raised. A small
 * set of tables replaces the real ones, and the pets and goods are fed in through the same
 * handlers that take the server's messages. The checks compare a pet with the other owned pets and
 * the bag, so both have to be filled before a check is called. Tables are set up again for each
 * test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { dropRun } from '@/layer/run';
import { BagCtrl } from '@/player/Bag/BagCtrl';
import { ItemStruct } from '@/protocol/ItemStruct';
import { GeneralStrut } from '@/protocol/structs';
import { Config } from '@/tables/Config';
import { mergeRows } from '@/tables/mergeRows';
import { rowIn } from '@/tables/rowIn';
import { PetCost, type PetCosts } from './PetCost';
import { YiShouCtrl } from './YiShouCtrl';
import { YiShouVo } from './YiShouVo';

const [FOX, CRANE, HUNDUN] = [10, 20, 30];
const [PEACH, STAND_IN] = [1001, 1002];
const CHAOS = 5;

beforeEach(() => {
  dropRun();
  // Only the rows that the cases need. A star's level cap is 20 times its number, so three stars
  // end at 60. Level 50 has '0' as its loss, which marks the top, and the chaos stages end at 2.
  Config.init(
    mergeRows([
      {
        yishou_209: [
          { ID: FOX, zhenying: 1, zhiye: 2, star: 3, max_star: 25 },
          { ID: CRANE, zhenying: 1, zhiye: 1, star: 3, max_star: 10 },
          { ID: HUNDUN, zhenying: CHAOS, zhiye: 1, star: 3, max_star: 10 },
        ],
        ysstar_209: [3, 4, 15, 20, 21].map((ID) => ({
          ID,
          level_max: 20 * ID,
          item: [[1, PEACH, 2]],
          hero: [[PetCost.SameKind, 0, 1]],
        })),
        yssj_209: [
          { ID: 10, loss: [[1, PEACH, 1]] },
          { ID: 40, loss: [[1, PEACH, 1]] },
          { ID: 50, loss: '0' },
          {
            ID: 60,
            loss: [[1, PEACH, 1]],
            attr1: [[101, 1]],
            attr2: [
              [101, 70],
              [102, 8],
            ],
          },
        ],
        ysjie_209: [{ ID: 0, level: 40, loss: [[1, PEACH, 5]] }, { ID: 1 }],
        ysdjxz_209: [{ ID: 30, other_level: 10 }],
        ysxj_209: [{ ID: 1602, item: [[1, PEACH, 2]], hero: [[PetCost.SameKind, 0, 1]] }],
        ysjh_209: [{ ID: CRANE, old_hero: CRANE, cost: [[1, PEACH, 3]] }],
        yshysj_209: [0, 1, 2].map((ID) => ({ ID, ysxh: [[PetCost.SameKind, 0, 1]] as const })),
        daoju_201: [{ id: PEACH }, { id: STAND_IN, leixing: 3, leixing2: 3, star: 4, realm: 1 }],
        xtcs_206: [{ id: 101006, num: 15 }],
      },
    ]),
  );
  vi.spyOn(console, 'log').mockReturnValue();
});

type Fields = Partial<GeneralStrut>;

/** The player gets these pets, with ids from 1 on. */
/** The first of the player's pets. */
function own(...pets: Fields[]): YiShouVo {
  // Without fields a pet is a fox of level 10 with four stars. The given fields come last and
  // override this, even the id.
  const generalBagData = pets.map((fields, index) =>
    GeneralStrut.create({ guid: index + 1, gid: FOX, level: 10, star: 4, ...fields }),
  );
  YiShouCtrl.gInst().SC_500({ generalBagData });
  // The map keeps the order of insertion, so the first entry is the pet under test and the rest
  // are its possible materials.
  return rowIn([...YiShouCtrl.gInst().yiShouData.values()], 0);
}

function hold(counts: Record<number, number>): void {
  // Object keys come back as strings, so the ids are turned into numbers again.
  const itemList = Object.entries(counts).map(([id, num]) =>
    ItemStruct.create({ configId: Number(id), num }),
  );
  BagCtrl.gInst().SC_202({ itemList });
}

test('a pet that is only shown stands at the highest level of its first star', () => {
  const pet = YiShouVo.create(FOX);
  // Three stars give 3 * 20 = 60 levels. The fox has zhiye 2, so its values come from attr2 of row
  // 60, not from attr1.
  expect([pet.star, pet.lev, pet.attrMap]).toEqual([3, 60, { 101: 70, 102: 8 }]);
});

test('another record replaces potentials and attributes, and stars begin at 1', () => {
  own({ star: 0, potencyList: [{ star: 17, potencyId: 3 }], attrList: [{ attrKey: 205, attrValue: 9 }] });
  // Both records carry id 1. Nothing of the first may survive: attribute 205 and the potential are
  // gone, and the four basic attributes start at 0 again.
  const pet = own({ attrList: [{ attrKey: 102, attrValue: 5 }] });
  expect([pet.potMap, pet.attrMap]).toEqual([{}, { 101: 0, 102: 5, 103: 0, 104: 0 }]);
  expect(own({ star: 0 }).star).toBe(1);
});

test('a copy stays as the pet was, and still finds its rows', () => {
  const pet = own({ godLevel: [1] });
  const before = pet.copy();
  // Changes the original's list and attributes in place, which would show in the copy if the two
  // shared them.
  pet.god_levData.push(2);
  pet.attrMap[101] = 7;
  before.star = 3;
  // The rows are looked up by the current star, so the copy set to three stars finds the cap of
  // 60.
  expect([before.god_levData, before.attrMap[101], before.starCfg?.level_max]).toEqual([[1], 0, 60]);
  expect(before.cfg).toBe(pet.cfg);
});

const { SameKind, SameCamp, Any } = PetCost;

// A cost names the sort of pet, its stars and how many; 0 stars accept any. A pet counts for one
// entry, so two entries need two pets, and a linked pet can't be given.
test.each<[string, PetCosts, Fields[], boolean]>([
  ['nothing', [], [{}], false],
  ['a copy of any star', [[SameKind, 0, 1]], [{ star: 3 }], true],
  ['a copy of another star', [[SameKind, 4, 1]], [{ star: 3 }], false],
  ['its camp, of another kind', [[SameCamp, 4, 1]], [{ gid: CRANE }], true],
  ['another camp', [[SameCamp, 4, 1]], [{ gid: HUNDUN }], false],
  ['any camp', [[Any, 4, 1]], [{ gid: HUNDUN }], true],
  ['a pet that is linked', [[Any, 4, 1]], [{ linkGuid: 9 }], false],
  [
    'one pet for two entries',
    [
      [SameKind, 4, 1],
      [Any, 4, 1],
    ],
    [{}],
    false,
  ],
  [
    'one locked pet for two entries',
    [
      [SameKind, 4, 1],
      [Any, 4, 1],
    ],
    [{ lockState: 1 }],
    true,
  ],
])('%s pays: %j', (_, costs, others, pays) => {
  // The pet itself is a fox with four stars, yet it never pays for itself: a cost of one such fox
  // fails when the only other has three.
  const pet = own({}, ...others);
  expect(pet.checkStarCost(costs)).toBe(pays);
});

// The item stands for a pet of camp 1 with four stars. Two of them cover two pets of the fox's
// camp, but neither a third nor a copy of the fox itself.
test.each<[boolean, PetCosts]>([
  [true, [[SameCamp, 4, 2]]],
  [false, [[SameCamp, 4, 3]]],
  [false, [[SameKind, 4, 1]]],
])('two items that stand in for pets of a camp pay (%s): %j', (pay, costs) => {
  const pet = own({});
  hold({ [STAND_IN]: 2 });
  expect(pet.checkStarCost(costs)).toBe(pay);
});

// Level 40 at stage 0 needs a step for 5 peaches, more than the 3 held. At stage 1 the limit from
// level 30 on wants the others at 10, so one at 9 holds the pet back. With 15 stars the immortal
// row is 100 * 16 + 2 = 1602, and its step 2 can be taken once. A chaos pet at stage 2 has no row
// 3 to go to.
test.each<[string, keyof YiShouVo, boolean, Fields, Fields[]]>([
  ['a level', 'checkLv', true, {}, []],
  ['a level at the cap of its star', 'checkLv', false, { level: 60, star: 3, stageLevel: 1 }, []],
  ['a level above the highest', 'checkLv', false, { level: 50, stageLevel: 1 }, []],
  [
    'a level far ahead of another pet',
    'checkLv',
    false,
    { level: 40, stageLevel: 1 },
    [{ gid: HUNDUN, level: 9 }],
  ],
  ['a level with all others behind it', 'checkLv', true, { level: 40, stageLevel: 1 }, [{ gid: HUNDUN }]],
  ['a step that costs too much', 'checkLv', false, { level: 40 }, []],
  ['a star', 'checkStar', true, {}, [{}]],
  ['a star without a copy', 'checkStar', false, {}, []],
  ['a star above the highest', 'checkStar', false, { star: 25 }, [{}]],
  ['an immortal step', 'checkStar', true, { star: 15 }, [{}]],
  ['an immortal step twice', 'checkStar', false, { star: 15, godLevel: [2] }, [{}]],
  ['a star beyond the immortal ones', 'checkStar', true, { star: 21 }, [{}]],
  ['a potential', 'checkQianNeng', true, { star: 17 }, []],
  [
    'a potential that is chosen',
    'checkQianNeng',
    false,
    { star: 17, potencyList: [{ star: 17, potencyId: 1 }] },
    [],
  ],
  ['an evolution', 'checkJinhuabtnRed', true, { gid: CRANE }, []],
  ['an evolution that its kind lacks', 'checkJinhuabtnRed', false, {}, []],
  ['something', 'checkRed', true, {}, []],
  [
    'something that chaos pets get from their partners',
    'checkRed',
    false,
    { gid: HUNDUN },
    [{ gid: HUNDUN }],
  ],
  ['a stage of chaos', 'checkHunDun', true, { gid: HUNDUN }, [{ gid: HUNDUN }]],
  [
    'a stage of chaos behind another',
    'checkHunDun',
    false,
    { gid: HUNDUN },
    [{ gid: HUNDUN, hundunStage: 1 }],
  ],
  [
    'a stage of chaos above the highest',
    'checkHunDun',
    false,
    { gid: HUNDUN, hundunStage: 2 },
    [{ gid: HUNDUN }],
  ],
])('a pet can get %s (%s): %s', (_, check, can, fields, others) => {
  // Three peaches pay for a level (1), a star (2) or an evolution (3), but not for the step (5).
  hold({ [PEACH]: 3 });
  const pet = own(fields, ...others);
  // The cast only narrows the type, as a key may also name a plain field; the method still runs on
  // the pet.
  expect((pet[check] as () => boolean)()).toBe(can);
});
