/*
 * Tests rebirth, refused stars and evolution by sending real requests in a game started anew for
 * each test. `ask` sends and then waits for the game to settle, so that what is read from the
 * store afterwards includes the answer. Where play would take too long, a test writes straight
 * into the zone's own pets and then checks what the client sees.
 */
import { type Game, startGame } from '@test/harness/Game';
import { ownPet } from '@test/harness/ownPet';
import { beforeEach, expect, test } from 'vitest';
import { formationOf } from '@/battle/BuZhen/BuZhen.zone';
import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { spiritsOf } from '@/spirits/YuanShen/YuanShen.zone';
import { STONES } from '@/tables/GoodsList';
import type { Beast } from '@/ui/figures/beasts/rigOf';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { YiShouJinHuaView } from './evolution/YiShouJinHuaView';
import { FEATHER, SOUL_FLAME } from './growth';
import { kindCalled } from './kinds';
import type { Material } from './Material';
import { petsOf } from './YiShou.zone';
import { YiShouCtrl } from './YiShouCtrl';

/** Fire: one with 4 stars and one more of its kind, a small one with 3 stars, and the strongest of all. */
const [YOUNG, COPY, SMALL, PHOENIX] = [10_019, 10_011, 10_014, 10_001];
const KUN = 10_008;
const { Arena } = BuzhenType;

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

const store = () => YiShouCtrl.gInst();

async function ask(request: () => void): Promise<void> {
  request();
  await game.settle();
}

test('a rebirth gives back what levels and steps have cost', async () => {
  const wealth = () => [RoleCtrl.gInst().getMoneyNum(STONES), CommonUtils.getItemCount(FEATHER)];
  // Below role level 10 the server turns a rebirth down.
  game.player.setLevel(10);
  // The 39 levels cost 100 × (1 + … + 39) = 78,000 stones and the step 5,000 more, so 100,000 are
  // enough.
  game.player.grant([[STONES, 0, 100_000]]);
  await game.settle();
  const before = wealth();
  // One request may bring several levels, but the first step ends at 40, so the loop can't
  // overshoot.
  while (ownPet(YOUNG).lev < 40) await ask(() => store().CG503(YOUNG));
  await ask(() => store().CG509(YOUNG));
  expect([ownPet(YOUNG).lev, ownPet(YOUNG).stage]).toEqual([40, 1]);
  await ask(() => store().CG517(YOUNG));
  expect([ownPet(YOUNG).lev, ownPet(YOUNG).stage, wealth()]).toEqual([1, 0, before]);
});

// Materials come from functions because this table is built before any game has started.
test.each<[string, () => Material[][]]>([
  ['the same pet twice', () => [[ownPet(COPY)], [ownPet(COPY)]]],
  ['a pet with too few stars', () => [[ownPet(SMALL)], [ownPet(COPY)]]],
  ['too few', () => [[ownPet(COPY)]]],
  ['a locked pet', () => [[ownPet(COPY)], [ownPet(PHOENIX)]]],
  ['the pet itself', () => [[ownPet(YOUNG)], [ownPet(SMALL)]]],
])('no star is given for %s', async (_, materials) => {
  const count = store().yiShouData.size;
  await ask(() => store().CG511(YOUNG, materials()));
  // The number of pets counts too: a refused request must not use up the materials.
  expect([ownPet(YOUNG).star, store().yiShouData.size]).toEqual([4, count]);
});

test('who evolves keeps its lock, its link, its spirits and its seats, and does so once', async () => {
  const [old, partner] = [petsOf(game.player).get(KUN), petsOf(game.player).get(10_005)];
  const [spirit] = spiritsOf(game.player).values();
  if (!old || !partner || !spirit) return expect.fail();
  await ask(() => store().CG521(KUN, 1));
  // Each of the two pets points to the other, so the link has to be set on both sides.
  Object.assign(old, { linkGuid: partner.guid, formState: 9 });
  partner.linkGuid = KUN;
  Object.assign(spirit, { activateState: 1, generalWear: [{ guid: KUN, post: 1 }] });
  // Taken out now, since evolving changes this very object.
  const { strength } = old;
  const seat = { position: 2, general: KUN };
  await ask(() =>
    BuzhenCtrl.gInst().saveBuzhenInfo({ sysId: Arena, teamData: [{ teamIndex: 0, pointData: [seat] }] }),
  );
  // Both go out before the game settles. The second has to find a pet that is already of the new
  // kind, and must not evolve or charge again.
  await ask(() => {
    store().CS_545(KUN);
    store().CS_545(KUN);
  });
  const found = [...store().yiShouData.values()].filter(({ base_id }) => base_id === kindCalled('dapeng'));
  // The list has to match in length as well, so a second evolved pet would fail here.
  expect(found).toMatchObject([{ lev: old.level, star: old.star, lock_status: 1, pos: 9 }]);
  expect(found[0]?.power).toBeGreaterThan(strength);
  const ids = [
    store().getVo(partner.linkGuid)?.id,
    store().getVo(spirit.generalWear[0]?.guid ?? 0)?.id,
    formationOf(game.player, Arena).teamList[0]?.pointData[0]?.generalOnlyKey,
  ];
  // The partner's link, the spirit's wearer and the arena seat must all lead to the evolved pet.
  expect(ids).toEqual(ids.map(() => found[0]?.id));
});

test('an evolved pet has the stars that were shown, and what the others have cost comes back', async () => {
  const countOf = (beast: Beast) => store().getYsDataById(kindCalled(beast)).length;
  Object.assign(petsOf(game.player).get(KUN) ?? {}, { star: 12 });
  // The client's pet gets its 12 stars by hand, because the change to the zone's pet above sends
  // no message.
  await game.open(UIConstEnum.yishou_jinhua, Object.assign(ownPet(KUN), { star: 12 }));
  const flames = CommonUtils.getItemCount(SOUL_FLAME);
  const shown = game.get(YiShouJinHuaView).com_hero1.vo;
  await ask(() => store().CS_545(KUN));
  expect([ownPet(KUN).star, shown?.star]).toEqual([5, 5]);
  expect([countOf('kun'), countOf('dapeng')]).toEqual([7, 1]);
  expect(game.read('FloatTipsView')).toContain('鲲 x7');
  expect(CommonUtils.getItemCount(SOUL_FLAME)).toBeGreaterThan(flames);
});
