import { restartActivity } from '@zone/core/activities';
import { expect, test } from 'vitest';
import { SC_30002 } from '@/guild/core/ZongZuBase/ZongZuBase.messages';
import { ZongZuBaseCtrl } from '@/guild/core/ZongZuBase/ZongZuBaseCtrl';
import { SC_180 } from '@/player/JinHua/JinHua.messages';
import { SC_21400 } from '@/shop/DailyCheck/DailyCheck.messages';
import { SC_10510 } from '@/spirits/YuanShen/YuanShen.messages';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { type Game, startGame } from './harness/Game';
import { joinGuild } from './harness/joinGuild';

const { zongzu_member, welfare_hall, lianshen_fanxu_lookAttr, jinhua, north_fish } = UIConstEnum;
const NEW = 99;

/** What lists bring is swept by `unknownRows`. */
test.each<[effect: string, tell: (game: Game) => unknown, screen: number, part: string, shown: string]>([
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
  [
    'a great fish that no table knows still has a week card',
    ({ zone }) => restartActivity(zone, north_fish, { period: NEW }),
    north_fish,
    'NorthFishFeedView.weekLb',
    '购买年兽周卡',
  ],
])('%s', async (_, tell, screen, part, shown) => {
  const game = await startGame();
  await joinGuild(game, '梅');
  tell(game);
  await game.settle();
  await game.open(screen);
  expect(game.read(part)).toContain(shown);
});
