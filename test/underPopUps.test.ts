/*
 * Opens a screen, reads one part of it, changes the data behind that part by another way, and
 * expects the part to read differently without the screen being opened again. Each case supplies
 * the two steps, and the test at the end runs them in a game of its own.
 */
import { beginActivities } from '@zone/core/activities';
import { expect, test } from 'vitest';
import { ZongZuBaseCtrl } from '@/guild/core/ZongZuBase/ZongZuBaseCtrl';
import { runeId } from '@/lawforms/Faxiang/lawForms';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { DaShenZhenRongCtrl } from '@/player/DaShenZhenRong/DaShenZhenRongCtrl';
import { SetttingController } from '@/player/Setting/SetttingController';
import { TaskKind } from '@/player/Task/TaskKind';
import { report } from '@/player/Task/taskBook.zone';
import { STONES } from '@/tables/GoodsList';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { type Game, startGame } from './harness/Game';
import { joinGuild } from './harness/joinGuild';

/**
 * `open` must leave `part` on screen, since it is read right afterwards. `change` must not open
 * that screen again, or the case would pass without any update. Either may return a promise, which
 * is awaited.
 */
interface Case {
  readonly part: string;
  readonly open: (game: Game) => unknown;
  readonly change: (game: Game) => unknown;
}

/**
 * A function, because the cases are listed before any game has started and there are no pets yet.
 * Gives undefined when the player has none.
 */
const pet = () => [...YiShouCtrl.gInst().yiShouData.values()][0];

test.each<Case>([
  {
    part: 'TiandiBangView.ticketLb',
    open: (game) => game.open(UIConstEnum.tiandibang),
    change: ({ player }) => player.grant([[1, 1181, 77]]),
  },
  {
    part: 'YaoLingLevelView.cost2',
    async open(game) {
      await game.open(UIConstEnum.yaoLing);
      await game.tap('YaoLingEntry.baseBg.tabList[1]');
    },
    change: ({ player }) => player.grant([[STONES, 0, 70_000_000]]),
  },
  {
    part: 'YiShouView.com_heat',
    open: (game) => game.open(UIConstEnum.yishou_level, { vo: pet(), camp: 0 }),
    change: () => DaShenZhenRongCtrl.gInst().CG23403(pet()?.base_id ?? 0),
  },
  {
    part: 'FaxiangXqSelectView',
    open: (game) => game.open(UIConstEnum.faxiang_xqSelect, { pos: 1, fxid: 0 }),
    change: ({ player }) => player.grant([[1, runeId(1, 2), 1]]),
  },
  {
    part: 'KunLunActiveView.list',
    async open(game) {
      beginActivities(game.zone, Infinity);
      await game.settle();
      await game.open(UIConstEnum.kunlun_active);
    },
    change: ({ player }) => report(player, TaskKind.Hatch),
  },
  {
    part: 'ChildZongZuLog.list[0].contentLb',
    async open(game) {
      await joinGuild(game, '梅');
      await game.open(UIConstEnum.zongzu_member);
      await game.tap('ZongZuMainInfo.baseBg.tabList[2]');
    },
    // The present flag is sent along, so the name is what differs in this request.
    change: () => ZongZuBaseCtrl.gInst().CS_30041('听雪楼', ZongZuBaseCtrl.gInst().myData?.union.flag ?? 0),
  },
  {
    part: 'ChildZongZuHuoYue.nameLb0',
    async open(game) {
      await joinGuild(game, '梅');
      // The reward of the first task can only be claimed once its deeds are done, and the claim is
      // what the label tells of.
      report(game.player, TaskKind.Battle, 5);
      await game.open(UIConstEnum.zongzu_main);
      await game.tap('ZongZuMain.baseBg.tabList[1]');
      await game.tap('ChildZongZuHuoYue.list[0].claimBtn');
      await game.tapBeside();
    },
    // Settings lie above the guild's screen during the renaming. They are closed after the new
    // name has settled, so the label must have followed while it was covered.
    async change(game) {
      await game.open(UIConstEnum.SettingMain);
      SetttingController.gInst().changeName_CS_143({ name: '听雪' });
      await game.settle();
      await game.tap('SettingMain.backBtn');
    },
  },
])('$part follows what happens above it', async ({ part, open, change }) => {
  const game = await startGame();
  game.player.setLevel(30);
  await open(game);
  const before = game.read(part);
  await change(game);
  await game.settle();
  expect(game.read(part)).not.toBe(before);
});
