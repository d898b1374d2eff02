/*
 * Plays the formation screen against a running zone and compares what the screen shows with what
 * the zone has stored. Two helpers give these views in the same form, pet ids by seat: seated
 * reads the client's state, which changes with every tap, and kept reads the zone's, which changes
 * when a formation is saved or a pet is removed. Every test starts a new game, so all begin with
 * the formation START. Several tests delay answers or cut the line, to check that late or repeated
 * messages do not undo what the player did.
 */
import { type Game, startGame } from '@test/harness/Game';
import { ownPet } from '@test/harness/ownPet';
import { beforeEach, expect, test, vi } from 'vitest';
import { GameWorld } from '@/core/GameWorld';
import { fightType } from '@/core/server/fightType';
import { StringUtil } from '@/core/utils/StringUtil';
import { UIPackages } from '@/layer/layout/UIPackages';
import { Clock } from '@/layer/time/Clock';
import { petsOf } from '@/pets/YiShou/YiShou.zone';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { NProtoNum } from '@/protocol/NProtoNum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { SC_690 } from '../Fight/Fight.messages';
import { SC_772 } from './BuZhen.messages';
import { formationOf } from './BuZhen.zone';
import type { BuZhenGridCom } from './BuZhenGridCom';
import { BuzhenCtrl } from './BuzhenCtrl';
import { BuzhenFormationView } from './BuzhenFormationView';
import { BuzhenType } from './BuzhenType';
import { BuzhenView } from './BuzhenView';
import { BuzhenViewState } from './BuzhenViewState';
import { BuzhenVo } from './BuzhenVo';

/**
 * Sent as the key of every opening; it names the enemy in the duels.
 */
const RIVAL = 10_003;
/** The seat of their figure. */
const ARTEFACTS = 7;
const { MainStory, Arena, dianFengDuiJue, qiecuo, XiXingzhilu } = BuzhenType;
const { attack, default: edit } = BuzhenViewState;
/**
 * Ids of the player's own pets; these five and the next two are looked up with ownPet, tapped or
 * found in seats.
 */
const [PHOENIX, DRAGON, TORTOISE, LION, CHAOS] = [10_001, 10_002, 10_003, 10_004, 10_005];
const [OX, FOX] = [10_006, 10_007];
/**
 * Not in START, so they serve as pets that want to join a team.
 */
const [BIRD, SECOND_FOX] = [10_011, 10_018];
const SEATS = 'BuzhenView.playerSeatLatout.playerList';
/**
 * Pets by seat as a new game has them, in the main line and in the arena alike.
 */
const START = { 1: DRAGON, 2: PHOENIX, 3: TORTOISE, 4: OX, 5: LION, 6: FOX };

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

async function open(buzhenType: BuzhenType, deploymentStatus = edit): Promise<void> {
  // Settling lets the formation arrive before a test looks at it, unless answers are delayed.
  BuzhenCtrl.gInst().openBuzhenViewByType({ buzhenType, deploymentStatus, key: RIVAL });
  await game.settle();
}

/** The ids of the player's pets by their seats, as the screen has them. */
function seated(): Record<number, number> {
  const seats = Object.values(BuzhenVo.gInst().getSelfBuzheninfo());
  return Object.fromEntries(seats.map(({ pos, yishouInfo }) => [pos, yishouInfo.id]));
}

/** The same as the zone keeps them. */
function kept(type: BuzhenType): Record<number, number> {
  // Reads only the first team; a formation without teams gives an empty object.
  const seats = formationOf(game.player, type).teamList[0]?.pointData ?? [];
  return Object.fromEntries(seats.map(({ position, generalOnlyKey }) => [position, generalOnlyKey]));
}

/** What the zone has fought from now on. */
function battlesOf(): SC_690[] {
  const battles: SC_690[] = [];
  // The returned array goes on filling, so this has to be called before the fight starts.
  GameWorld.control.on(NProtoNum.SC_690, (report: SC_690) => void battles.push(report), battles);
  return battles;
}

function cells(): BuZhenGridCom[] {
  return game.get(BuzhenView).list_sele.children as BuZhenGridCom[];
}

async function tapPet(id: number): Promise<void> {
  // The pet must be among the cells of the camp now shown; otherwise findIndex gives -1 and the
  // path leads nowhere.
  await game.tap(`BuzhenView.list_sele[${cells().findIndex(({ vo }) => vo?.id === id)}]`);
}

async function emptySeats(...seats: number[]): Promise<void> {
  // A tap on a taken seat sends its pet off. Each tap is awaited, so they come one after the
  // other.
  for (const seat of seats) await game.tap(`${SEATS}.seat_${seat}`);
}

test('pets are seated one by one, moved with the finger, or all at once', async () => {
  await open(MainStory);
  expect(seated()).toEqual(START);
  await emptySeats(1, 2, 3, 4, 5, 6);
  // Hides the bonds, which would otherwise open over the list when a pet is seated.
  await game.tap('BuzhenView.btn_jibanjihuo');
  await tapPet(PHOENIX);
  await tapPet(DRAGON);
  // A tapped pet takes the first free seat.
  expect(seated()).toEqual({ 1: PHOENIX, 2: DRAGON });
  // On an empty seat the pet is simply moved; on a taken one, as in the next drag, the two change
  // places.
  await game.drag(`${SEATS}.seat_2`, `${SEATS}.seat_5`);
  expect(seated()).toEqual({ 1: PHOENIX, 5: DRAGON });
  await game.drag(`${SEATS}.seat_1`, `${SEATS}.seat_5`);
  expect(seated()).toEqual({ 1: DRAGON, 5: PHOENIX });
  // A tap on a seated pet in the list takes it off again.
  await tapPet(DRAGON);
  expect(seated()).toEqual({ 5: PHOENIX });
  await game.tap('BuzhenView.btn_upAll');
  expect(Object.keys(seated())).toHaveLength(6);
  expect(cells().filter(({ c1 }) => c1.selectedIndex)).toHaveLength(6);
});

// The pet is gripped at y and laid 50 off its target. Held by the head, the finger ends at 10 + 50
// = 60 within the other seat; held by the feet, at 138 - 50 = 88.
test.each([
  ['head', 10, 50],
  ['feet', 138, -50],
])('a pet held by its %s changes places with whom it is roughly laid on', async (_, y, off) => {
  await open(MainStory);
  const { seatArr } = game.get(BuzhenView).playerSeatLatout.playerList;
  for (const seat of seatArr)
    for (const other of seatArr.filter((other) => other !== seat)) {
      // Read anew for each pair, because the earlier drags have already mixed the seats.
      const { [seat.seatId]: pet, [other.seatId]: neighbour } = seated();
      game.press(seat, { x: 74, y });
      await game.move([other.x - seat.x, other.y - seat.y + off]);
      await game.lift();
      // Compares just the two seats of this drag, so a change elsewhere would show only once its
      // own pair is read.
      expect(seated()).toMatchObject({ [seat.seatId]: neighbour, [other.seatId]: pet });
    }
});

test('a drag that the system takes away leaves the pets where they are', async () => {
  await open(MainStory);
  game.press(`${SEATS}.seat_1`);
  await game.move(`${SEATS}.seat_2`);
  // The touch is lost above seat 2, where lifting the finger would have swapped the two pets.
  await game.loseTouch();
  expect(seated()).toEqual(START);
});

test('a seated pet shows its bond, until the player has had enough of it', async () => {
  await open(MainStory);
  await emptySeats(1, 2);
  await tapPet(PHOENIX);
  // The checkbox is still off, so seating the phoenix opens the bond.
  expect(game.sees('YiShouJiBanView')).toBe(true);
  await game.tapBeside();
  await game.tap('BuzhenView.btn_jibanjihuo');
  await tapPet(DRAGON);
  expect(game.sees('YiShouJiBanView')).toBe(false);
  await game.reload();
  await game.enter();
  await open(MainStory);
  // The choice outlives a reload.
  expect(game.get(BuzhenView).btn_jibanjihuo.selected).toBe(true);
});

test('a saved formation is there again after a new login, and its pets know their seats', async () => {
  await open(MainStory);
  await emptySeats(1, 2, 3, 4, 5);
  await game.tap('BuzhenView.btn_save');
  expect(game.read('FloatTipsView')).toContain('保存阵容成功！');
  await game.reload();
  await game.enter();
  // Checked without opening the screen: the login alone brings the formation back.
  expect(seated()).toEqual({ 6: FOX });
  // Pets without a seat have pos 0 and drop out, so the fox must be the only one left.
  const seats = [...YiShouCtrl.gInst().yiShouData.values()].filter(({ pos }) => pos);
  expect(seats.map(({ id, pos }) => [id, pos])).toEqual([[FOX, 6]]);
});

test('what a player has changed and not saved is gone, although the line was lost when he left', async () => {
  await open(MainStory);
  await emptySeats(1);
  await game.tap('BuzhenView.btn_save');
  game.line?.cut();
  // The bird takes seat 1, which was saved empty, and no save follows.
  await tapPet(BIRD);
  await game.tap('BuzhenView.baseBg.btnCloseBase');
  // Gives the line time to come back.
  await game.wait(12);
  // Compared with the zone, not with START, since the saved formation lacks seat 1.
  expect(seated()).toEqual(kept(MainStory));
});

test('every mode keeps a formation of its own, which its tab shows', async () => {
  await open(MainStory);
  // Tabs follow the order of the modes: 0 is the main line, 1 the arena.
  await game.tap('BuzhenView.tabList[1]');
  await emptySeats(1, 2);
  await game.tap('BuzhenView.btn_save');
  const { 1: _, 2: __, ...others } = START;
  // Seats 1 and 2 may be missing in the arena only; saving one mode must leave the other as it
  // was.
  expect([kept(MainStory), kept(Arena)]).toEqual([START, others]);
  await game.tap('BuzhenView.tabList[0]');
  expect(seated()).toEqual(START);
});

// The seats in free are emptied first. With none free the team is full; with seat 1 free there is
// room, so another rule must refuse the pet.
test.each<[string, free: number[], pet: number, reason: string]>([
  ['a seventh pet', [], BIRD, '达到最大上阵数！'],
  ['a second pet of a kind', [1], SECOND_FOX, '同名异兽无法上阵'],
  ['a pet whose linked one is seated', [1], CHAOS, '该异兽的链接异兽已上阵'],
])('a team does not take %s', async (_, free, pet, reason) => {
  await open(MainStory);
  await emptySeats(...free);
  const before = seated();
  const camp = YiShouCtrl.gInst().getVo(pet)?.realm;
  // The list shows one camp at a time, and the pet's realm is the index of its category.
  await game.tap(`BuzhenView.categoryList[${camp}]`);
  await tapPet(pet);
  expect(game.read('FloatTipsView')).toContain(reason);
  expect(seated()).toEqual(before);
});

test('a pet and its linked one that were both seated before are taken off with a tap, whichever comes first', async () => {
  // Linked by hand once both are seated, in both directions, because a tap would not let the
  // second one join.
  Object.assign(ownPet(DRAGON), { lianjieId: PHOENIX });
  Object.assign(ownPet(PHOENIX), { lianjieId: DRAGON });
  await open(MainStory);
  for (const pet of [DRAGON, PHOENIX]) {
    await tapPet(pet);
    expect(Object.values(seated())).not.toContain(pet);
    // Puts the pet back, so that the second round again starts with both seated.
    BuzhenVo.gInst().addChoose(pet, ownPet(pet), 0);
  }
});

test('a team without pets is not saved', async () => {
  await open(MainStory);
  await emptySeats(1, 2, 3, 4, 5, 6);
  await game.tap('BuzhenView.btn_save');
  expect(game.read('FloatTipsView')).toContain('队伍一最少上阵一位异兽');
  // The refusal must also leave the zone's formation untouched.
  expect(kept(MainStory)).toEqual(START);
});

test('before a duel the rival stands opposite, whatever he is called, and both auras explain themselves', async () => {
  // Looks like markup, but has to appear letter by letter. It is set before the screen asks for
  // the enemy.
  Object.assign(game.zone.find(RIVAL)?.role ?? {}, { name: '[b]<u>剑' });
  await open(qiecuo, attack);
  const { enemyBuzhenInfo } = BuzhenVo.gInst();
  expect(game.read('BuzhenView.enemyNames')).toBe(
    `${StringUtil.convertNumber(enemyBuzhenInfo.fight)} [b]<u>剑`,
  );
  const foes = game.get(BuzhenView).playerSeatLatout.enemyList.seatArr;
  expect(foes.filter(({ dragRect }) => dragRect.state.selectedIndex)).toHaveLength(6);
  for (const aura of ['btn_xuanyuan', 'btn_xuanyuan1']) {
    await game.tap(`BuzhenView.${aura}`);
    // One of the last: the list shows it at once.
    expect(game.read('BuzhenFormationView')).toContain('四方来朝');
    expect(game.get(BuzhenFormationView).list_zhenyin.scroll.position).toBeGreaterThan(0);
    // Closes the list, so the next aura can be tapped.
    await game.tapBeside();
  }
});

test('the fight begins once, after the formation is saved, however often the button is tapped', async () => {
  const battles = battlesOf();
  await open(qiecuo, attack);
  await emptySeats(1);
  const view = game.get(BuzhenView);
  // Called directly and without waiting, so the second call comes before any answer to the first.
  view.OnChallenge();
  view.OnChallenge();
  await game.settle();
  const seats = battles.map(({ campData: [own] }) => own?.formStrut.map(({ site }) => site));
  // One battle only, and without seat 1: the change was never saved by hand, so the challenge
  // itself must have saved it. The artefacts' figure takes the seventh site.
  expect(seats).toEqual([[2, 3, 4, 5, 6, ARTEFACTS]]);
  expect(game.sees('BuzhenView')).toBe(false);
});

test('on a slow line the formation stays until the field takes its place', async () => {
  await open(MainStory, attack);
  game.delayAnswers(500);
  game.get(BuzhenView).OnChallenge();
  // Looks every 0.1 s until a fight is on, so a gap between the two screens would be noticed.
  while (!fightType()) {
    expect(game.sees('BuzhenView')).toBe(true);
    await game.wait(0.1);
  }
  await game.wait(0.1);
  expect(game.sees('BuzhenView')).toBe(false);
});

test('a formation that the zone refuses leads to no fight', async () => {
  const battles = battlesOf();
  await open(qiecuo, attack);
  // Removed in the zone only. The client still seats the fox, sends it along and is refused.
  petsOf(game.player).delete(FOX);
  await game.tap('BuzhenView.btn_challenge');
  expect(game.read('FloatTipsView')).toContain('阵容有误');
  // No battle came, and the screen is still open to correct the team.
  expect([battles, game.sees('BuzhenView')]).toEqual([[], true]);
});

test('a late answer neither doubles a pet that was moved meanwhile nor turns the screen back', async () => {
  await open(MainStory);
  await game.tap('BuzhenView.tabList[1]');
  await emptySeats(1);
  await game.drag(`${SEATS}.seat_2`, `${SEATS}.seat_1`);
  // Nothing was saved, so this is still START, with the phoenix in seat 2 while the screen has it
  // in seat 1.
  const { teamList: teamData } = formationOf(game.player, Arena);
  for (const sysId of [MainStory, Arena]) game.player.send(SC_772, { sysId, teamData: teamData });
  await game.settle();
  // The phoenix must be back in seat 2 and gone from seat 1, and the main line's answer must not
  // change the mode.
  expect([BuzhenVo.gInst().getCurgamePlayType(), seated()]).toEqual([Arena, START]);
});

test('an answer that comes while the screen still loads leaves it its formation', async () => {
  // Makes loading pictures take 500 ms, which leaves time for an answer about another mode to
  // arrive first.
  const pictures = vi
    .spyOn(UIPackages.prototype, 'loadPictures')
    .mockImplementation((_, done) => void Clock.gInst().after(500, done));
  await open(Arena);
  game.player.send(SC_772, { sysId: MainStory, teamData: formationOf(game.player, MainStory).teamList });
  await game.wait(1);
  // Restored before the check, so a failed expectation does not leave the slow loading to later
  // tests.
  pictures.mockRestore();
  expect([game.sees('BuzhenView'), BuzhenVo.gInst().getCurgamePlayType()]).toEqual([true, Arena]);
});

test('the westward road’s team is filled by itself, until the player moves somebody', async () => {
  await open(XiXingzhilu, attack);
  // The pet of seat 2 is left out: the drag brings it to seat 1, which is then emptied.
  const { 1: first, 2: _, ...others } = seated();
  await game.drag(`${SEATS}.seat_1`, `${SEATS}.seat_2`);
  await emptySeats(1);
  // A refresh would be the moment to fill the free seat again, and must not do so.
  ViewMgr.gInst().refresh();
  expect(seated()).toEqual({ ...others, 2: first });
});

test('what the player changes stays, also when the saved formation comes late or once more', async () => {
  game.delayAnswers(1000);
  await open(MainStory);
  // The saved formation is still on its way here, as answers take 1000 ms.
  await emptySeats(1);
  const { 1: _, ...others } = START;
  await game.wait(1);
  expect(seated()).toEqual(others);
  game.line?.cut();
  // After the cut the client connects again and may get the formation a second time.
  await game.wait(12);
  expect(seated()).toEqual(others);
});

test('who was taken off without saving is still seated, also when another pet leaves', async () => {
  await open(MainStory);
  await emptySeats(1, 2);
  await game.tap('BuzhenView.baseBg.btnCloseBase');
  // Seats 1 and 2 were emptied on the screen only. Removing the fox must start from the saved
  // team, or both would be lost with it.
  BuzhenVo.gInst().removeChooseByGameType(MainStory, FOX);
  await game.settle();
  const { 6: _, ...others } = START;
  expect(kept(MainStory)).toEqual(others);
});

test('pets that are taken off one after the other on a slow line stay off', async () => {
  game.delayAnswers(500);
  for (const pet of [FOX, LION, OX]) {
    BuzhenVo.gInst().removeChooseByGameType(MainStory, pet);
    // The removals start at 0, 200 and 400 ms, all before the first answer at 500 ms. Each has to
    // build on the one before, not on the zone's last word.
    await game.wait(0.2);
  }
  await game.wait(1);
  const { 4: _, 5: __, 6: ___, ...others } = START;
  expect([seated(), kept(MainStory)]).toEqual([others, others]);
});

test('who is taken off while a save is on its way stays off', async () => {
  await open(MainStory);
  game.delayAnswers(800);
  await emptySeats(1);
  await game.tap('BuzhenView.btn_save');
  // The answer to the save still has a pet in seat 2 and comes after this tap; it must not put
  // that pet back.
  await emptySeats(2);
  await game.wait(1.5);
  // Object keys are strings, hence the quotes.
  expect(Object.keys(seated())).toEqual(['3', '4', '5', '6']);
});

test('a touch on the artefacts lets the player choose others', async () => {
  await open(MainStory);
  // The list of artefacts takes the touch itself, although its own selection is off.
  await game.tap('BuzhenView.leftFabaoList[0]');
  expect(game.sees('FabaoBattleTipsView')).toBe(true);
});

test('a pet that is used up leaves the main line, unless it is the last one there', async () => {
  const vo = BuzhenVo.gInst();
  // Another mode and team are current, so the removal has to go by the mode that it is given.
  vo.setCurgamePlayType(dianFengDuiJue);
  vo.setCurTeamID(1);
  // Listed by seat, 1 to 6, and removed without waiting in between. Each removal returns the seat
  // it freed; the last pet stays and gives -3 instead.
  const left = [DRAGON, PHOENIX, TORTOISE, OX, LION, FOX].map((pet) =>
    vo.removeChooseByGameType(MainStory, pet),
  );
  await game.settle();
  expect([left, kept(MainStory)]).toEqual([[1, 2, 3, 4, 5, -3], { 6: FOX }]);
  expect(game.read('FloatTipsView')).toContain('最少上阵一位异兽');
});
