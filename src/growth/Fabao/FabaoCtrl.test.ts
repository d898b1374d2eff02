/*
 * Plays FabaoCtrl through a started game. The tests send requests, settle until the answers are
 * in, and then compare entries, places and red dots. Each test starts after artefact 1 has been
 * taken out of place 1, so a place is free and an artefact is at home.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { Tempering } from './Fabao.messages';
import { FabaoCtrl } from './FabaoCtrl';
import { Activation } from './FabaoEntry';

/**
 * The artefact that the tests activate and raise; artefact 1 is there from the start.
 */
const PEARL = 2;
const { fabao_faBao_faBao: GROWTH, fabao_faBao_tujian: PICTORIAL, faBao_chuzhan: PLACES } = ReddotEnum;
/** Until what got no answer can be asked again. */
const SILENCE = 5;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  store().CS_10313(1, 1);
  await game.settle();
});

const store = () => FabaoCtrl.gInst();
const pearl = () => rowIn(store().fabaoInfo, PEARL);
const dots = (...keys: ReddotEnum[]) => keys.map((key) => ReddotMgr.getValue(key));

async function activate(): Promise<void> {
  game.player.grant(rowIn(Config.fabao_250, PEARL).cost);
  store().CS_10301(PEARL);
  await game.settle();
}

/**
 * Pays single steps towards the next star. The row is looked up anew each time, because the star
 * moves on after five steps.
 */
async function pay(steps: number): Promise<void> {
  for (let step = 0; step < steps; step++) {
    const rows = Object.values(Config.fbsxjd_250).filter(({ fabao }) => fabao === PEARL);
    game.player.grant(rows.find(({ star }) => star === pearl().star + 1)?.cost ?? []);
    game.player.grant([[1, 250_100, 200]]);
    store().CS_10309(PEARL);
    await game.settle();
  }
}

test('shards activate an artefact; its page in the pictorial follows its stars', async () => {
  game.player.grant(rowIn(Config.fabao_250, PEARL).cost);
  await game.settle();
  expect([pearl().statue, dots(GROWTH)]).toEqual([Activation.Ready, [1]]);
  store().CS_10301(PEARL);
  await game.settle();
  expect([pearl().statue, dots(PICTORIAL, PLACES)]).toEqual([Activation.Active, [1, 1]]);
  // One page that can be registered keeps the dot lit, so both artefacts have to be registered
  // before it goes out.
  for (const id of [1, PEARL]) store().CS_10303(id);
  await game.settle();
  expect(dots(PICTORIAL)).toEqual([0]);
  // Read after registering, since that answer brings a new strength too.
  const { strength } = pearl();
  await pay(4);
  expect([pearl().star, pearl().starStatue, pearl().strength]).toEqual([0, 4, strength]);
  await pay(1);
  expect([pearl().star, pearl().starStatue, pearl().lastStrength]).toEqual([1, 0, strength]);
  expect([pearl().strength > strength, dots(PICTORIAL)]).toEqual([true, [1]]);
  store().CS_10305(PEARL);
  await game.settle();
  expect(dots(PICTORIAL)).toEqual([0]);
});

test('the first awakened star waits for its day, and opens a place', async () => {
  await activate();
  await pay(30);
  // Five stars of five steps make 25, and four more make 29. The thirtieth step would awaken the
  // artefact and is not taken yet.
  expect([pearl().star, pearl().starStatue, store().jueXingNum]).toEqual([5, 4, 0]);
  game.zone.calendar.openDays = 3;
  await game.wait(SILENCE);
  await pay(1);
  expect([pearl().star, store().jueXingNum, store().getSkillLv(PEARL)]).toEqual([6, 1, 5]);
});

test('a stage rises when it has had all three materials', async () => {
  await activate();
  const needs = rowIn(Config.fbsj_250, 500).sjtj;
  for (const [material, amount] of needs) {
    // One piece more than needed: the first request feeds a single piece, the second all the rest.
    game.player.grant([[1, material, amount + 1]]);
    store().CS_10307(PEARL, Tempering.Once, [material]);
    await game.settle();
    expect(pearl().stageProcessInfo.at(-1)).toEqual({ type: material, process: 1 });
    store().CS_10307(PEARL, Tempering.WithAll, [material]);
    await game.settle();
  }
  // The third material completes the stage, which goes from 0 to 1 and starts with nothing fed.
  expect([pearl().jie, pearl().stageProcessInfo]).toEqual([1, []]);
});

test('a new artefact lights the free places, also when its price was told before it', async () => {
  game.player.setLevel(20);
  await game.wait(2);
  // With artefact 1 placed nobody is at home, so the dot stays dark although places are free.
  store().CS_10311(1, 1);
  await game.settle();
  expect(dots(PLACES)).toEqual([0]);
  // Called by hand, so no bag change follows that could light the dot in its stead.
  store().SC_10302({ weaponId: PEARL, strength: 400 });
  expect(dots(PLACES)).toEqual([1]);
});

test('artefacts fill the open places, which a higher level adds to', async () => {
  await activate();
  game.player.setLevel(20);
  await game.wait(2);
  store().CS_10315();
  await game.settle();
  expect(store().fightWeapon).toEqual([
    { weaponId: PEARL, post: 1 },
    { weaponId: 1, post: 2 },
  ]);
  expect([pearl().post, dots(PLACES)]).toEqual([1, [0]]);
  store().CS_10317();
  await game.settle();
  expect([pearl().post, dots(PLACES)]).toEqual([0, [1]]);
});
