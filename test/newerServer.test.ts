/*
 * Tells the client of things that its tables lack, and checks that its screens still show the
 * rest. Each row of the first test sends one message with an unknown id or without its fields,
 * opens a screen and reads one part of it. The second test moves the events of `huodong_209` to an
 * unknown period and searches the words of the event panels for traces of missing values. What was
 * sent has to settle before a screen opens, or the screen might be read too early.
 */
import { beginActivities, restartActivity } from '@zone/core/activities';
import { expect, test } from 'vitest';
import { ActComView } from '@/activities/container/ActComView';
import { SC_30002 } from '@/guild/core/ZongZuBase/ZongZuBase.messages';
import { ZongZuBaseCtrl } from '@/guild/core/ZongZuBase/ZongZuBaseCtrl';
import { UIRoot } from '@/layer/stage/UIRoot';
import { SC_508 } from '@/pets/YiShou/YiShou.messages';
import { SC_180 } from '@/player/JinHua/JinHua.messages';
import { SC_21400 } from '@/shop/DailyCheck/DailyCheck.messages';
import { SC_10510 } from '@/spirits/YuanShen/YuanShen.messages';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { type Game, startGame } from './harness/Game';
import { joinGuild } from './harness/joinGuild';
import { textOf } from './harness/textOf';

const { yishou, zongzu_member, welfare_hall, lianshen_fanxu_lookAttr, jinhua } = UIConstEnum;
/**
 * Used as id, level, quality, round and period alike. The guild's row expects to see it again, as
 * "Lv.99".
 */
const NEW = 99;

/** What lists bring is swept by `unknownRows`. */
test.each<[effect: string, tell: (game: Game) => unknown, screen: number, part: string, shown: string]>([
  [
    'a pet of a kind that no table knows leaves no gap among the others',
    ({ player }) => player.send(SC_508, { generalUpdateInfo: [{ guid: NEW, gid: NEW }] }),
    yishou,
    'YiShouBagView.numLb',
    '27/100',
  ],
  [
    'a guild of a level that no table knows still has its name and its members',
    ({ player }) => player.send(SC_30002, { union: { ...ZongZuBaseCtrl.gInst().myData?.union, level: NEW } }),
    zongzu_member,
    'ZongZuMainInfo',
    'Lv.99',
  ],
  [
    'without rewards for days in a row those of the days stay',
    ({ player }) => player.send(SC_21400, { round: 1, day: 2, continuousRound: NEW, continuousDay: 3 }),
    welfare_hall,
    'DailyCheckView.daysLb',
    '3 天',
  ],
  [
    'an offering of an unknown quality adds nothing to the others',
    ({ player }) =>
      player.send(SC_10510, {
        stageLevel: 1,
        starLevel: 1,
        QualityCostInfo: [
          { quality: NEW, num: 1 },
          { quality: 3, num: 2 },
        ],
      }),
    lianshen_fanxu_lookAttr,
    'LianShenAttrTips.attrLb0',
    '2400',
  ],
  [
    'who has no rank in evolution yet stands at the first one',
    ({ player }) => player.send(SC_180, {}),
    jinhua,
    'JinHuaView',
    '挑战主线2次 0/2',
  ],
])('%s', async (_, tell, screen, part, shown) => {
  const game = await startGame();
  // The guild's row copies `myData.union` and changes only its level, so the player must be a
  // member before `tell` runs.
  await joinGuild(game, '梅');
  tell(game);
  await game.settle();
  await game.open(screen);
  expect(game.read(part)).toContain(shown);
});

test('events of a period that no table knows leave no gaps in their words', async () => {
  const game = await startGame();
  beginActivities(game.zone, Infinity);
  for (const { id } of Object.values(Config.huodong_209)) restartActivity(game.zone, id, { period: NEW });
  await game.settle();
  const gaps: string[] = [];
  // Each key is the id by which a panel opens. The whole stage is read after each one, so a gap
  // may be listed more than once.
  for (const system of ActComView.panels.keys()) {
    ViewMgr.open(system);
    await game.settle();
    // Up to nine characters on either side are kept, so that a failure shows where the gap is.
    // `match` gives null where there is none.
    gaps.push(...(textOf(UIRoot.gInst().view).match(/.{0,9}(undefined|NaN).{0,9}/g) ?? []));
  }
  // What it lacks are the pictures of that period.
  const errors = game.errors.splice(0).filter((error) => !String(error).includes(String(NEW)));
  // Compared together, so that a failure shows the gaps and the errors at once.
  expect([gaps, errors]).toEqual([[], []]);
});
