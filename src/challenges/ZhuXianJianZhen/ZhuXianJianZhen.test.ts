/*
 * Plays the challenge in a running game, from taps on the screen to the run that the zone keeps.
 * Before each test a new game is started, its player led to 1010 and the board opened. `uncover`,
 * `visit` and `closeResult` act as a player would, while `change` writes into the run directly and
 * then tells the client. `store()` is what the client knows and `run()` what the zone holds, so a
 * test can check either side, or what is to be seen.
 */
import { type Game, startGame } from '@test/harness/Game';
import { buy } from '@zone/core/payments';
import { Refusal } from '@zone/Refusal';
import { beforeEach, expect, test, vi } from 'vitest';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenView } from '@/battle/BuZhen/BuzhenView';
import { rulesOf } from '@/battle/BuZhen/rules/rulesOf';
import { shi_wan } from '@/core/enums/ComConst';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { DAY } from '@/core/time/duration';
import { leadTo } from '@/mainline/ZhuxianGuaji/ZhuxianGuaji.zone';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { MOST_STARS, SPIRITS } from '@/spirits/YuanShen/spirits';
import { spiritsOf } from '@/spirits/YuanShen/YuanShen.zone';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { countLayer } from './rewards.zone';
import { runOf, tell } from './run.zone';
import { eventIndex } from './ZhuXianJIanConst';
import { SC_31004 } from './ZhuXianJianZhen.messages';
import { ZhuXianJianZhenCtrl } from './ZhuXianJianZhenCtrl';

const [BOARD, RESULT, BUFFS] = ['ZhuXianJianZhenView', 'MainLineChalRewardView', 'ZhuXianJianBuffView'];
const { npc, jynpc, zl, fh, yssx, yxsx, xjsr } = eventIndex;
const [PHOENIX, DRAGON, FOX] = [10_001, 10_002, 10_007];
/**
 * Seconds to wait until a line that was cut is up again.
 */
const RECONNECTED = 11;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  leadTo(game.player, 1010);
  await game.settle();
  await game.open(UIConstEnum.zhuxianjianzhen);
});

const store = () => ZhuXianJianZhenCtrl.gInst();
const run = () => runOf(game.player);
/**
 * Looks cells up by kind, so that tests needn't know where something lies. An id without a row
 * counts as kind 0.
 */
const cells = (...kinds: number[]) => {
  return store().ceils.filter(({ id }) => kinds.includes(Config.zxjz_219[id]?.lx ?? 0));
};
const pet = (id: number) => store().generals.find(({ generals }) => generals === id);

async function uncover(index: number): Promise<void> {
  // The second of waiting lets the sword come out and the answer arrive. The test of the reset
  // taps its second sword directly, because it needs the moment before that.
  await game.doubleTap(`${BOARD}.item${index}.gBtn`);
  await game.wait(1);
}

/** Uncovers a cell of this kind, and taps what lies there. */
async function visit(kind: eventIndex): Promise<void> {
  // Without such a cell the index is 0, a place that no cell has, since they count from 1.
  const [{ index } = { index: 0 }] = cells(kind);
  await uncover(index);
  await game.tap(`${BOARD}.item${index}.findBtn`);
}

async function closeResult(): Promise<void> {
  await game.tap(`${RESULT}.btn_close`);
  await game.settle();
  // A new level and a choice of buffs may follow a fight or not, so both are looked for first. The
  // level comes first because it lies over the choice.
  if (game.sees('LevelUpView')) await game.tapBeside();
  if (game.sees(BUFFS)) await game.tap(`${BUFFS}.btnSele`);
}

/** As if a guardian were beaten, or pets wounded. */
async function change(state: Partial<ReturnType<typeof run>>): Promise<void> {
  // Changes the zone's run in place; the client learns of it through `tell` and would show the old
  // state without it.
  Object.assign(run(), state);
  tell(game.player);
  await game.settle();
}

test('a layer falls cell by cell, then its guardian, and the gate leads to the next', async () => {
  // Fights can be skipped from level 10 on, so this first tap must change nothing, and the one at
  // level 20 does.
  await game.tap(`${BOARD}.skipBtn`);
  expect(store().isSkip).toBe(false);
  game.player.setLevel(20);
  await game.settle();
  await game.tap(`${BOARD}.skipBtn`);
  // The merchant is uncovered first, so that his button can be checked once all fights are over.
  await uncover(cells(xjsr)[0]?.index ?? 0);
  for (const { index } of cells(npc, jynpc)) {
    // Checked before every fight: as long as one enemy is left, the guardian can't be challenged.
    expect(game.sees(`${BOARD}.challengeBtn`)).toBe(false);
    await uncover(index);
    await game.tap(`${BOARD}.item${index}.findBtn`);
    await closeResult();
  }
  expect(store().buffs.length).toBeGreaterThan(4);
  // The guardian covers the merchant's stone.
  expect(game.sees(`${BOARD}.manBtn`)).toBe(true);
  await game.tap(`${BOARD}.challengeBtn`);
  await closeResult();
  await game.tap(`${BOARD}.enterBtn`);
  await game.wait(1);
  expect(game.read(`${BOARD}.cengLb`)).toBe('第二层：陷仙阵');
  expect(store().ceils.some(({ opened }) => opened)).toBe(false);
});

test('a battle that runs out of sight is not cut short by a fight that is skipped', async () => {
  game.player.setLevel(20);
  GlobalCtrl.gInst().CS_707(shi_wan, 1);
  await game.settle();
  // Starts a battle that goes on in the background while the board is opened again.
  await game.tap('MainBottomSkin.trialBt');
  await game.open(UIConstEnum.zhuxianjianzhen);
  await game.tap(`${BOARD}.skipBtn`);
  await visit(npc);
  // The fight must be turned down with a message. A result here would mean that skipping had ended
  // the other battle.
  expect([game.read('FloatTipsView'), game.sees(RESULT)]).toEqual(['当前正在战斗中', false]);
});

test('whoever reaches the level of the last layer finds its gate open', async () => {
  await change({
    layer: 3,
    beaten: 3,
    cells: run().cells.map((cell) => ({ ...cell, opened: 1, used: 1, npcHp: 0 })),
  });
  // The guardian of the third layer is beaten, but the last layer asks for level 40. The gate must
  // then appear on the open board, without opening it again.
  expect(game.sees(`${BOARD}.enterBtn`)).toBe(false);
  game.player.setLevel(40);
  await game.wait(3);
  await game.tap(`${BOARD}.enterBtn`);
  await game.wait(1);
  expect(game.read(`${BOARD}.cengLb`)).toContain('第四层');
});

test('a sword and a gate that were refused once open the next time', async () => {
  // Turns down whatever the client asks, until `mockRestore` lets the zone answer again.
  const refuse = () =>
    vi.spyOn(game.zone, 'serve').mockImplementation((player) => player.refuse(Refusal.Failed));
  let serve = refuse();
  await uncover(3);
  serve.mockRestore();
  // The same cell once more: this fails if the client still thinks that its first request is under
  // way.
  await uncover(3);
  expect(store().ceils[2]?.opened).toBe(1);
  await change({
    beaten: 1,
    cells: run().cells.map((cell) => ({ ...cell, opened: 1, used: 1, npcHp: 0 })),
  });
  serve = refuse();
  await game.tap(`${BOARD}.enterBtn`);
  await game.wait(1);
  serve.mockRestore();
  await game.tap(`${BOARD}.enterBtn`);
  await game.wait(1);
  expect(store().floor).toBe(2);
});

test('a reset covers the open board anew, and a sword that is just pulled out belongs to the old one', async () => {
  await uncover(3);
  await change({ layer: 3, beaten: 2, wounds: new Map([[PHOENIX, 0]]) });
  // No wait here, so the day changes while the sword is still on its way out. Cell 5 must not turn
  // up open on the new board.
  await game.tap(`${BOARD}.item5.gBtn`);
  game.zone.calendar.time += DAY;
  await game.wait(3);
  expect(game.read(`${BOARD}.cengLb`)).toBe('第一层：戮仙阵');
  // The new day also heals: the phoenix was dead and has 100 again.
  expect([store().ceils.filter(({ opened }) => opened), pet(PHOENIX)?.generalHp]).toEqual([[], 100]);
});

test('a guardian who is beaten after the run has begun anew stood in the old one', async () => {
  game.player.setLevel(20);
  await change({ cells: run().cells.map((cell) => ({ ...cell, opened: 1, used: 1, npcHp: 0 })) });
  await game.tap(`${BOARD}.challengeBtn`);
  await game.tap('BuzhenView.btn_challenge');
  // The zone has counted the victory before the battle is over on the screen, which leaves time
  // for the day to change in between.
  expect(store().bossFloor).toBe(1);
  game.zone.calendar.time += DAY;
  await game.skipBattle();
  expect(game.read('DemonTowerBarrleView')).toContain('诛仙剑阵 第1层');
  // The result still speaks of the old layer, but the new run has no beaten guardian.
  expect(store().bossFloor).toBe(0);
});

test('whoever stands open when the run begins anew leaves no trace', async () => {
  await change({ beaten: 1 });
  const [{ index } = { index: 0 }] = cells(xjsr);
  await uncover(index);
  expect(game.sees('ZhuXianJianManView')).toBe(true);
  // Sent as if a fight had just been won; `battleBack` then brings up the choice, as the end of a
  // battle does.
  game.player.send(SC_31004, { ceil: { index, opened: 1, buffs: [1, 5, 8] } });
  await game.settle();
  store().battleBack();
  await game.settle();
  expect(game.sees(BUFFS)).toBe(true);
  game.zone.calendar.time += DAY;
  await game.wait(3);
  expect([game.sees('ZhuXianJianManView'), game.sees(BUFFS)]).toEqual([false, false]);
  expect(store().ceils.filter(({ used }) => used)).toEqual([]);
});

test('the wounded are healed and the dead revived, and whoever is dead can’t fight', async () => {
  // Shares of life left: 0 is dead and 0.5 is shown as 50.
  const wounds = new Map([
    [PHOENIX, 0],
    [DRAGON, 0.5],
  ]);
  await change({ wounds });
  const [{ index } = { index: 0 }] = cells(npc);
  await uncover(index);
  await game.tap(`${BOARD}.item${index}.findBtn`);
  const cell = game.get(BuzhenView).list_sele.children.find((one) => one.greyed);
  expect(cell).toBeDefined();
  await game.tap('BuzhenView.baseBg.btnCloseBase');
  await visit(zl);
  expect(game.read('ZhuXianJianFuHuoView')).toContain('土地公为所有存活异兽回复30%生命');
  await game.tap('ZhuXianJianFuHuoView.comfrimBtn');
  // Healing gives 3000 of 10,000, so 50 becomes 80, while the dead stay at 0.
  expect([pet(PHOENIX)?.generalHp, pet(DRAGON)?.generalHp]).toEqual([0, 80]);
  await visit(fh);
  expect(game.read('ZhuXianJianFuHuoView.content1Lb')).toBe('随机复活1名阵亡异兽');
  await game.tap('ZhuXianJianFuHuoView.comfrimBtn');
  // The choice is random, but the phoenix is the only dead pet, so the name is certain.
  expect(game.read('FloatTipsView')).toContain('复活了凤凰，并回复100%的生命');
  expect(store().checkHp(PHOENIX)).toBe(false);
});

test('stars won here belong to the run, on the formation screen as well', async () => {
  const own = YiShouCtrl.gInst().getVo(PHOENIX)?.star ?? 0;
  await visit(yssx);
  await game.tap('ZhuXianJianStarView.list[0].upBtn');
  expect(game.sees('YiShouUpStarSucc')).toBe(true);
  const phoenix = YiShouCtrl.gInst().getVo(PHOENIX) as YiShouVo;
  const seated = rulesOf(BuzhenType.zhuXianJian).asSeated(phoenix);
  // The cell gives two stars in the run and on the formation screen; the pet in the collection
  // keeps its own.
  expect([pet(PHOENIX)?.star, seated.star, phoenix.star]).toEqual([own + 2, own + 2, own]);
});

test('a pet that grows outside does so in the run, too', async () => {
  const before = pet(FOX)?.star ?? 0;
  YiShouCtrl.gInst().CS_519(FOX);
  await game.settle();
  // Growing takes the fox from 7 stars to 5, and the run must follow instead of keeping the 7.
  expect([before, pet(FOX)?.star]).toEqual([7, 5]);
});

test('a star of the run whose answer comes after the board has closed is none of the collection', async () => {
  const own = YiShouCtrl.gInst().getVo(PHOENIX)?.star ?? 0;
  await visit(yssx);
  // Slowed down after the visit, so that just the star's answer comes late, when the board is
  // closed already. The wait of three seconds outlasts the two of the delay.
  game.delayAnswers(2000);
  await game.tap('ZhuXianJianStarView.list[0].upBtn');
  await game.tap(`${BOARD}.btnCloseBase`);
  await game.wait(3);
  expect([pet(PHOENIX)?.star, YiShouCtrl.gInst().getVo(PHOENIX)?.star]).toEqual([own + 2, own]);
});

test('a spirit gets no more stars than it can have, here and in the collection together', async () => {
  const [id = 0] = SPIRITS.map((spirit) => spirit.id);
  // One star short of the most, so the run's star fills it up.
  const spirit = { osId: id + MOST_STARS - 1, activateState: 1, generalWear: [] };
  spiritsOf(game.player).set(id, spirit);
  store().CS_31029();
  await visit(yxsx);
  await game.tap('ZhuXianJianStarView.list[0].upBtn');
  await game.tapBeside();
  // Now the collection reaches the limit by itself. With the run's star on top it would be one too
  // many, so the sum must stop at `MOST_STARS`.
  spirit.osId++;
  store().CS_31029();
  await game.settle();
  expect(store().spirts).toEqual([expect.objectContaining({ starSpirtId: id + MOST_STARS })]);
});

test('beyond the first layer the merchant shows himself, and then waits beside the board', async () => {
  await change({ beaten: 1 });
  const [{ index } = { index: 0 }] = cells(xjsr);
  await uncover(index);
  const goods = 'ZhuXianJianManView.list[0]';
  await game.tap(goods);
  await game.tap('ViewComAlert.okBt');
  await game.tapBeside();
  expect(game.read(goods)).toContain('已售罄');
  await game.tapBeside();
  await game.wait(1);
  // Closing the window sends him to the button beside the board, and his cell has nothing left to
  // tap.
  expect([game.sees(`${BOARD}.manBtn`), game.sees(`${BOARD}.item${index}.findBtn`)]).toEqual([true, false]);
});

test('on a slow line the merchant waits for whoever reads his mail', async () => {
  await change({ beaten: 1 });
  game.delayAnswers(3000);
  // Waits one second of the three, so the mail is open before the answer arrives.
  await uncover(cells(xjsr)[0]?.index ?? 0);
  await game.open(UIConstEnum.email);
  await game.wait(5);
  expect(game.sees('ZhuXianJianManView')).toBe(false);
  await game.tap('EmailView.baseBg.btnCloseBase');
  // He was held back while the mail was open, and appears as soon as it is closed.
  expect(game.sees('ZhuXianJianManView')).toBe(true);
});

test.each([
  ['the middle one of three', [1, 5, 8], 5],
  ['the only one', [8], 8],
])('who looks on gets %s after eleven seconds', async (_, buffs, kept) => {
  const choose = vi.spyOn(store(), 'CS_31015');
  game.player.send(SC_31004, { ceil: { index: 4, opened: 1, buffs } });
  await game.settle();
  store().isHuikan = false;
  store().battleBack();
  expect(game.sees(BUFFS)).toBe(false);
  store().battleBack();
  // Ten seconds are too few and twelve enough, which puts the choice between them.
  await game.wait(10);
  expect(choose).not.toHaveBeenCalled();
  await game.wait(2);
  // One call, although `battleBack` ran twice: the choice must not be made again.
  expect([choose.mock.calls, game.sees(BUFFS)]).toEqual([[[kept]], false]);
});

test('the chosen buff is kept, though the line was dead before anybody noticed', async () => {
  game.player.setLevel(20);
  await game.settle();
  await game.tap(`${BOARD}.skipBtn`);
  await visit(npc);
  const chosen = store().buffArr[2];
  await game.tap(`${RESULT}.btn_close`);
  await game.settle();
  // The new level is celebrated.
  await game.tapBeside();
  await game.tap(`${BUFFS}.list_buff[2].img_touch`);
  // Whatever is sent from here on is lost without an error, as on a line that is dead but not yet
  // known to be. The client must send the choice again after reconnecting for both sides to agree.
  if (game.line) game.line.send = () => {};
  await game.tap(`${BUFFS}.btnSele`);
  game.line?.cut();
  await game.wait(RECONNECTED);
  expect([run().buffs, store().buffs]).toEqual([[chosen], [chosen]]);
});

test('a new level is celebrated before the choice of a buff runs out', async () => {
  game.player.send(SC_31004, { ceil: { index: 4, opened: 1, buffs: [1, 5, 8] } });
  await game.settle();
  store().battleBack();
  await game.open(UIConstEnum.levelUp_show, 20);
  // Longer than the eleven seconds of the choice, which must not run down under the celebration.
  // They start when it is closed, so the choice is still there after ten and gone after twelve.
  await game.wait(20);
  await game.tapBeside();
  await game.wait(10);
  expect(game.sees(BUFFS)).toBe(true);
  await game.wait(2);
  expect(game.sees(BUFFS)).toBe(false);
});

test('the run can be swept with the pass, before the first cell', async () => {
  expect(game.sees(`${BOARD}.yijianBtn`)).toBe(false);
  // Buys the pass of the first season through its product; without it the button for the sweep is
  // missing.
  buy(game.player, rowIn(Config.zl_010, 4001).cz);
  await game.settle();
  await game.tapBeside();
  await game.tap(`${BOARD}.yijianBtn`);
  await game.tap('ZhuXianJianSaoDangView.comfriBtn');
  await game.tapBeside();
  expect([game.read(`${BOARD}.cengLb`), game.sees(`${BOARD}.passImg`)]).toEqual(['第四层：诛仙阵', true]);
  // A run that is through can't be swept again, and the tap brings a message instead.
  await game.tap(`${BOARD}.yijianBtn`);
  expect(game.read('FloatTipsView')).toContain('已破阵');
});

test('cleared layers count for the pass, those of the third for achievements', async () => {
  const dots = () => [ReddotEnum.zhuxian_cj, ReddotEnum.zhuxian_zl].map((key) => ReddotMgr.getValue(key));
  // Three layers reach the first step of the pass, and the one clear of the third layer reaches
  // the first achievement, so both dots light up.
  for (const layer of [1, 2, 3]) countLayer(game.player, layer);
  tell(game.player);
  await game.settle();
  expect(dots()).toEqual([1, 1]);
  await game.open(UIConstEnum.zhuxianjian_cj);
  await game.tap('ZhuXianJianCjView.list[0].getBtn');
  await game.tapBeside();
  // With the first achievement claimed, the next one leads the list: it asks for 3 clears, of
  // which 1 is done.
  expect(game.read('ZhuXianJianCjView.list[0]')).toContain('累计通关第三层3次 (1/3)');
  await game.open(UIConstEnum.zhuxianjian_zl);
  await game.tap('ZhuXianJianZlView.comp.itemList[0].grid');
  expect([store().rewardFloor, ...dots()]).toEqual([3, 0, 0]);
});
