/*
 * Plays the job board from end to end: taps go through the views to the client's store, the zone
 * answers, and the tests read cards, red dots, purse counts and the store itself. Some tests feed
 * zone messages straight into the store to get a board whose jobs are known. A new game starts
 * before each test, so numbers such as 50 points or 4970 jade follow from the first values and the
 * tables.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { DAY } from '@/core/time/duration';
import { leadTo } from '@/mainline/ZhuxianGuaji/ZhuxianGuaji.zone';
import { kindCalled } from '@/pets/YiShou/kinds';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { Config } from '@/tables/Config';
import { JADE } from '@/tables/GoodsList';
import { rowIn } from '@/tables/rowIn';
import type { Beast } from '@/ui/figures/beasts/rigOf';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { choosePets } from './choosePets';
import { JOBS } from './jobs';
import { TourConst } from './TourConst';
import { MINUTE } from './times';
import { TourStruct } from './Youli.messages';
import { YouliCheckView } from './YouliCheckView';
import { YouliCtrl } from './YouliCtrl';
import { YouliDetailView } from './YouliDetailView';

/** After so many seconds the zone looks at its clock. */
const BEAT = 3;
/**
 * Seconds to wait after a cut until the line is back and the board has been told again.
 */
const RECONNECTED = 12;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  leadTo(game.player, 1010);
  await game.settle();
  await game.open(UIConstEnum.youli);
});

const store = () => YouliCtrl.gInst();
/**
 * The dot for pets that are back with a reward, not the one for a free board.
 */
const isLit = () => ReddotMgr.getValue(ReddotEnum.maoxian_youli_check) > 0;

/** The shortest job that the player's pets can do. */
function easiest() {
  const pets = [...YiShouCtrl.gInst().yiShouData.values()];
  const rows = store().infoList.map((job) => ({ job, row: rowIn(Config.yljc_221, job.id) }));
  // An empty choice means that no pets fit, which drops the job. Pets that are away are not left
  // out here, so this is meant for a moment when nobody has been sent yet.
  const possible = rows.filter(({ job, row }) => choosePets(pets, job.zyList, row.xj).length);
  const [first] = possible.sort((a, b) => a.row.ylsc - b.row.ylsc);
  if (!first) throw new Error('There is nothing to do');
  return { ...first, card: `YouliView.item${first.job.index}` };
}

async function sendOut(card: string): Promise<void> {
  await game.tap(card);
  await game.tap('YouliDetailView.yijianBtn');
  await game.tap('YouliDetailView.challengeBtn');
}

test('pets leave for a job, come home when its time is up, and bring its reward', async () => {
  const { job, row, card } = easiest();
  const { type = 0, configId = 0, num = 0 } = job.reward ?? {};
  // Type 1 is an item and is counted by its configId; another type is counted by the type itself.
  const thing = type === 1 ? configId : type;
  const held = CommonUtils.getItemCount(thing);
  await sendOut(card);
  // 60 points less the 10 for a job leave 50, and one pet goes for each camp that the job asks
  // for.
  expect([store().tourNum, store().generalIdsArr.length, isLit()]).toEqual([50, job.zyList.length, false]);
  expect(game.read(card)).toContain('加速');
  await game.wait(row.ylsc * MINUTE);
  expect([game.read(card).includes('领取'), isLit()]).toEqual([true, true]);
  await game.tap(`${card}.getBtn`);
  await game.tapBeside();
  expect([CommonUtils.getItemCount(thing) - held, store().generalIdsArr, isLit()]).toEqual([num, [], false]);
  expect(game.read(card)).toContain('已领取');
});

test('a new day brings points and another board; who is away stays away', async () => {
  const passTime = async (seconds: number) => {
    game.zone.calendar.time += seconds;
    await game.wait(BEAT);
  };
  await sendOut(easiest().card);
  const away = store().generalIdsArr.length;
  await passTime(DAY);
  expect(store().infoList.map(({ acceptTime }) => acceptTime)).toEqual([0, 0, 0, 0, 0, 0]);
  // 50 points left from yesterday and 60 new ones make 110. The travellers are back by now, but
  // they count as away and keep the dot lit until their reward is taken.
  expect([game.read('YouliView.rateLb'), store().generalIdsArr.length, isLit()]).toEqual([
    '110/60',
    away,
    true,
  ]);
  // The surplus lasts 7200 seconds, and a few of them passed while waiting for the beat, so the
  // clock is already below two hours.
  expect(game.read('YouliView.timeLb')).toContain('01:59');
  await passTime(7200);
  expect([game.read('YouliView.rateLb'), game.read('YouliView.timeLb')]).toEqual(['60/60', '']);
  // Surplus does not pile up: the first day ends at 60 + 60 = 120, and the second drops the 60
  // above the cap before it adds 60 again.
  for (const _ of [1, 2]) await passTime(DAY);
  expect(game.read('YouliView.rateLb')).toBe('120/60');
});

test('pets that were chosen for a job of the old board stay at home', async () => {
  // The answer is held back, so the detail view still opens on a job of the board that is about to
  // be replaced. It has to close when the new board comes.
  game.delayAnswers(1000);
  store().CS_30601(0);
  await game.tap('YouliView.item0');
  await game.tap('YouliDetailView.yijianBtn');
  await game.wait(2);
  expect(game.sees('YouliDetailView')).toBe(false);
});

test('jade brings travellers home at once, also from the list of all', async () => {
  await sendOut(easiest().card);
  await game.tap('YouliView.checkBtn');
  // The player's clock is late.
  game.zone.calendar.time += 5;
  await game.tap('YouliCheckView.list[0].addSpeedBtn');
  await game.tap('ViewComAlert.okBt');
  expect(game.read('YouliCheckView.list[0]')).toContain('已完成');
  await game.tap('YouliCheckView.getBtn');
  await game.tapBeside();
  // The row stays in the open list after its reward is taken, though the zone no longer names the
  // job among the travellers.
  expect([isLit(), game.read('YouliCheckView.list[0]')]).toEqual([false, expect.stringContaining('已完成')]);
});

test('another board is free, then costs a permit, then jade, and a rare job is not given up by mistake', async () => {
  const price = () => game.read('YouliView.refreshBtn1');
  const refresh = async () => {
    const board = store().infoList;
    const isRare = board.some(({ id }) => rowIn(Config.yljc_221, id).pz >= 5);
    await game.tap('YouliView.refreshBtn1');
    // Each SC_30600 puts another array in the store, so the same array means that no new board has
    // come. With a rare job on the board it must stay until the question is answered.
    expect([store().infoList === board, game.sees('ViewComAlert')]).toEqual([isRare, isRare]);
    if (isRare) await game.tap('ViewComAlert.okBt');
    expect(store().infoList).not.toBe(board);
    await game.wait(1);
  };
  while (store().freeNum > 1) await refresh();
  // On a slow line the last free one still seems to be there.
  for (const _ of [1, 2]) store().CS_30601(0);
  await game.settle();
  expect([price(), CommonUtils.getItemCount(JADE)]).toEqual(['30刷新', 5000]);
  game.player.grant([[1, CommonUtils.getConstNum(TourConst.Permit), 1]]);
  await game.tap('YouliView.closeBtn');
  await game.open(UIConstEnum.youli);
  // With a permit in the bag the button asks for 1 permit instead of 30 jade.
  expect(price()).toBe('1刷新');
  await refresh();
  expect([price(), CommonUtils.getItemCount(JADE)]).toEqual(['30刷新', 5000]);
  await refresh();
  expect(CommonUtils.getItemCount(JADE)).toBe(4970);
  // Who was refused for want of jade can ask again at once.
  game.player.charge([[JADE, 0, 4970]]);
  // Without jade the zone sends no new board. The refresh further down shows that this failed
  // request does not block the next one.
  store().CS_30601(0);
  await game.settle();
  game.player.grant([[JADE, 0, 30]]);
  await game.settle();
  await refresh();
});

test('a rare job is asked about, also while pets are away on another one', async () => {
  // The same rare kind with its pets already out. Its own key and index tell it from JEWELS, which
  // nobody has taken and which is what the question is about.
  const away = { ...JEWELS, key: 1, index: 1, acceptTime: game.zone.time };
  store().SC_30600({ infoList: [JEWELS, away], tourNum: 60, freeNum: 1, overflowTime: 0 });
  store().SC_30610({ jobsList: [away] });
  await game.tap('YouliView.refreshBtn1');
  expect(game.sees('ViewComAlert')).toBe(true);
});

test('the list of travellers is whole, also when news of one of them comes first', async () => {
  for (const job of store().infoList) store().autoYouli(job);
  await game.settle();
  const [first, ...others] = store().infoList.filter(({ acceptTime }) => acceptTime);
  expect(others.length).toBeGreaterThan(0);
  await game.open(UIConstEnum.youli_check);
  const view = game.get(YouliCheckView);
  // Opening again empties the list, so the single job of the next message fills it with one row.
  // The longer list of all then has to replace that row.
  view.open();
  store().SC_30604({ info: first ?? null });
  await game.settle();
  expect(view.list.numItems).toBe(1 + others.length);
});

/** Fire and water, and one with five stars. */
const JEWELS = TourStruct.create({
  id: JOBS.length,
  zyList: [1, 2],
  reward: { type: JADE, configId: 0, num: 100 },
});

/**
 * The zone still has its own board, so what follows tries the checks on the player's side.
 */
async function openJewels(): Promise<void> {
  store().SC_30600({ infoList: [JEWELS], tourNum: 60, freeNum: 1, overflowTime: 0 });
  await game.open(UIConstEnum.youli_detail, JEWELS);
}

async function choose(...beasts: Beast[]): Promise<void> {
  const pets = game.get(YouliDetailView).listData;
  for (const beast of beasts) {
    // Rows are tapped by position, so the beast must be in the view's list; a missing one would
    // give -1.
    await game.tap(`YouliDetailView.list[${pets.findIndex((pet) => pet.base_id === kindCalled(beast))}]`);
  }
}

// JEWELS asks for two camps and thus two pets. One pet is too few, the second pair lacks the star,
// and the third pair lacks a camp.
test.each<[string, Beast[]]>([
  ['派遣异兽数量不足', ['fenghuang']],
  ['派遣异兽星级不匹配', ['zhuque', 'jingwei']],
  ['派遣异兽阵营不匹配', ['fenghuang', 'qinglong']],
])('a job tells what is missing: %s', async (tip, beasts) => {
  await openJewels();
  await choose(...beasts);
  await game.tap('YouliDetailView.challengeBtn');
  expect(game.read('FloatTipsView')).toBe(tip);
  // The store counts pets as away the moment it sends them, so an empty list proves that nothing
  // was sent.
  expect(store().generalIdsArr).toEqual([]);
});

test('a fourth pet finds no stand; who is sent back makes room for the next', async () => {
  await openJewels();
  await choose('fenghuang', 'qinglong', 'xuanwu', 'baize');
  expect(game.read('FloatTipsView')).toBe('上阵已满');
  await game.tap('YouliDetailView.addGrid1.backBtn');
  await choose('baize');
  const view = game.get(YouliDetailView);
  const kinds = view.yishouId.map((id) => YiShouCtrl.gInst().getVo(id)?.base_id);
  expect(kinds).toEqual((['qinglong', 'xuanwu', 'baize'] as const).map(kindCalled));
  // The last one chosen stands on the first stand, because that is the one that was freed.
  expect(view.addGrid1.roleid).toBe(view.yishouId[2]);
});

test('pets leave by themselves for new jobs of the chosen kinds', async () => {
  // Both sides need the level: the zone's role here, and the client's through SC_138.
  Object.assign(game.player.role, { vipLevel: 4 });
  RoleCtrl.gInst().SC_138({ vipLevel: 4, vipExp: 0, totalRecharge: 0, chargeInfo: [] });
  await game.tap('YouliView.autoBtn');
  // Rows run down from quality 6, so rows 5, 4 and 3 stand for the qualities 1, 2 and 3.
  for (const quality of [5, 4, 3]) await game.tap(`YouliAutoView.list[${quality}]`);
  await game.tapBeside();
  await game.tap('YouliView.refreshBtn1');
  if (game.sees('ViewComAlert')) await game.tap('ViewComAlert.okBt');
  const away = store().infoList.filter(({ acceptTime }) => acceptTime);
  expect(away.length).toBeGreaterThan(0);
  expect(away.every(({ id }) => rowIn(Config.yljc_221, id).pz <= 3)).toBe(true);
  // One pet for each camp asked for, and no pet sent twice.
  expect(new Set(store().generalIdsArr).size).toBe(away.flatMap(({ zyList }) => zyList).length);
  // After a lost line the same board comes again: who has stayed at home still does.
  const travellers = [...store().generalIdsArr];
  // With all six qualities chosen, a board taken for new would also send pets that are still at
  // home. Its known keys and ids must prevent that.
  store().checkArrAuto = [1, 2, 3, 4, 5, 6];
  game.line?.cut();
  await game.wait(RECONNECTED);
  expect(store().generalIdsArr).toEqual(travellers);
});
