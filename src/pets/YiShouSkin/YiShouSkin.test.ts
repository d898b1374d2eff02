/*
 * Plays through the skin screens in a running game: taps go to named parts, and the checks compare
 * the texts on the screen with what YiShouSkinCtrl holds. A new game starts before each test, so
 * no skin carries over to the next. Where paying doesn't matter, the tests send the server's
 * answers straight to the client.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { kindCalled } from '../YiShou/kinds';
import { YiShouCtrl } from '../YiShou/YiShouCtrl';
import { YiShouVo } from '../YiShou/YiShouVo';
import { PET_SKINS } from './skins';
import { SC_10212, SC_10214, SC_10216 } from './YiShouSkin.messages';
import { YiShouSkinCtrl } from './YiShouSkinCtrl';
import { YiShouSkinView } from './YiShouSkinView';

const FOX = kindCalled('jiuwei');
const BAIZE = kindCalled('baize');
/**
 * Rests on the order of PET_SKINS: the fox's first skin is the one that everybody has, and the
 * next two cost fragments.
 */
const [OWN, FROST, JADE] = PET_SKINS.filter(({ kind }) => kind === FOX).map(({ id }) => id) as [
  number,
  number,
  number,
];
/**
 * A single pet of the player, not a kind. Without it power() would stay 0 and the comparisons of
 * strength would fail.
 */
const FOX_PET = 10_007;

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

const store = () => YiShouSkinCtrl.gInst();
const power = () => YiShouCtrl.gInst().getVo(FOX_PET)?.power ?? 0;
const skins = () => game.get(YiShouSkinView);

/**
 * With 0 no skin is asked for, and the screen starts at the one that is worn.
 */
async function open(skin_jump = 0): Promise<void> {
  await game.open(UIConstEnum.yishou_skin, Object.assign(YiShouVo.create(FOX), { skin_jump }));
}

test('a skin is activated, raised and worn, and the pet grows stronger', async () => {
  const before = power();
  await open(FROST);
  expect(game.read('YiShouSkinView.starBtn')).toBe('激活');
  await game.tap('YiShouSkinView.starBtn');
  await game.tap('YiShouSkinLockView.upBtn');
  // Activating doesn't dress the kind: it wears its own skin until statueBtn is tapped.
  expect([store().isActiveSkin(FROST), store().getWearSkinId(FOX)]).toEqual([true, OWN]);
  const activated = power();
  await game.tap('YiShouSkinLockView.upBtn');
  // The first tap on upBtn gave star 1, the second raised it to 2, and each step has to add power.
  expect([store().getSkinStarLevel(FROST), before < activated, activated < power()]).toEqual([2, true, true]);
  await game.tapBeside();
  await game.tap('YiShouSkinView.statueBtn');
  expect(game.read('YiShouSkinView.statueBtn')).toBe('已穿戴');
  expect([store().getLiHuiId(FOX), store().getModelId(FOX)]).toEqual([FROST, FROST]);
});

test('what the player can’t pay for is shown, but not bought', async () => {
  await open(JADE);
  expect([skins().starBtn.visible, game.read('YiShouSkinView.statueBtn')]).toEqual([false, '前往获取']);
  await game.tap('YiShouSkinView.statueBtn');
  expect(game.read('FloatTipsView')).toBe('请多多关注游戏内活动！');
  await game.open(UIConstEnum.yishou_skin_lock, Config.yspf_209[JADE]);
  await game.tap('YiShouSkinLockView.upBtn');
  expect(game.sees('ItemTips')).toBe(true);
  expect(store().isActiveSkin(JADE)).toBe(false);
  const [[, shard = 0] = []] = Config.yspf_209[JADE]?.cost ?? [];
  // The cost is ten, so 10/10 after a grant of six means that the player had four before.
  game.player.grant([[1, shard, 6]]);
  await game.settle();
  expect(game.read('YiShouSkinLockView.costLb0')).toBe('10/10');
  expect(game.read('YiShouSkinView.starBtn')).toBe('激活');
});

test('the skins are leafed through, from the one that is worn', async () => {
  await open();
  expect([skins().list.selectedIndex, game.read('YiShouSkinView.statueBtn')]).toEqual([0, '已穿戴']);
  expect(skins().starBtn.visible).toBe(false);
  await game.tap('YiShouSkinView.searchBtn');
  expect(game.read('FloatTipsView')).toBe('默认皮肤无属性加成');
  await game.tap('YiShouSkinView.rightBtn');
  // 300 hundredths of a percent for the first star, shown though the skin isn't owned yet.
  expect(game.read('YiShouSkinView.attr1')).toBe('生命加成+3%');
  await game.tap('YiShouSkinView.list[3]');
  // Index 0 of c2 is the page chosen.
  expect(skins().list.rowAt(3)?.c2.selectedIndex).toBe(0);
  await game.tap('YiShouSkinView.leftBtn');
  expect(skins().list.selectedIndex).toBe(2);
});

test('each kind has its own skins', async () => {
  await game.open(UIConstEnum.yishou_skin, YiShouVo.create(kindCalled('fenghuang')));
  await game.tap('YiShouSkinView.baseBg1.btnCloseBase');
  await open(JADE);
  // The fox has four skins and JADE is the third, so nothing of the kind opened before may remain.
  expect([skins().list.numItems, skins().list.selectedIndex]).toEqual([4, 2]);
});

test('at the highest star there is nothing to raise', async () => {
  // The skin has to be activated first, since SC_10214 changes just a skin that is already
  // recorded. 5 is its star_limit.
  game.player.send(SC_10212, { skinId: FROST });
  game.player.send(SC_10214, { skinId: FROST, starLevel: 5 });
  await game.settle();
  await game.open(UIConstEnum.yishou_skin_lock, Config.yspf_209[FROST]);
  expect(game.read('YiShouSkinLockView.upBtn')).toBe('已满星');
  await game.tap('YiShouSkinLockView.upBtn');
  expect(game.read('FloatTipsView')).toBe('当前星级已达到上限');
});

test('the bonuses of each star are listed, those reached in full colour', async () => {
  game.player.send(SC_10212, { skinId: FROST });
  await game.open(UIConstEnum.yishou_skin_attr, Config.yspf_209[FROST]);
  // Row 1 is the second star, so the amounts are doubled: 2 * 180 is 3.6%, and 2 * 12000 is 24000.
  expect(game.read('YiShouSkinAttrView.list[1]')).toBe(
    '2星激活 生命+6% 攻击+6% 防御+3.6% 生命+24000 攻击+3200 防御+1600',
  );
});

test('kinds without skins look as they are, and unknown skins change nothing', async () => {
  // No row has the id 7, so both handlers return before they touch the map.
  game.player.send(SC_10214, { skinId: 7, starLevel: 2 });
  game.player.send(SC_10212, { skinId: 7 });
  await game.settle();
  expect([store().getWearSkinId(BAIZE), store().getModelId(BAIZE)]).toEqual([0, BAIZE]);
  expect(store().generalSkinMap.size).toBe(0);
  // The kind has no record yet, so SC_10216 has to make one.
  game.player.send(SC_10216, { gid: FOX, skinId: OWN });
  await game.settle();
  expect(store().isChuan(OWN)).toBe(true);
});
