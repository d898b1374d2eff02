import { startGame } from '@test/harness/Game';
import { buy } from '@zone/core/payments';
import { expect, test } from 'vitest';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { JADE } from '@/tables/GoodsList';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { WelfareCtrl } from './DailyCheck/WelfareCtrl';
import { EightLoginCtrl } from './EightLogin/EightLoginCtrl';
import { JbpCtrl } from './Jbp/JbpCtrl';
import { YueKaCtrl } from './YueKa/YueKaCtrl';

const { daily_check, eight_login, yue_ka } = UIConstEnum;
const DOTS = [daily_check, eight_login, yue_ka, ReddotEnum.jbp];
const PRODUCT_FOR_30 = 2;
const DAYS = 10;
const BEAT = 3;

/** The jade of each day: signing in, the gifts of the first days, the monthly card. */
const SIGN_IN = [50, 0, 0, 0, 0, 80, 0, 0, 0, 0];
const GIFTS = [300, 0, 0, 500];
const MONTHLY = 120;

test('on ten days in a row everything that is lit can be claimed, once', async () => {
  const game = await startGame();
  buy(game.player, PRODUCT_FOR_30);
  await game.settle();
  const jade = () => RoleCtrl.gInst().getMoneyNum(JADE);
  const lit = () => DOTS.map((dot) => ReddotMgr.getValue(dot));
  for (let day = 1; day <= DAYS; day++) {
    game.zone.calendar.openDays = day;
    await game.wait(BEAT);
    expect([day, lit()]).toEqual([day, [1, Number(day <= 8), 1, 1]]);
    const before = jade();
    for (let time = 0; time < 2; time++) {
      WelfareCtrl.gInst().CS_21401(100 + day);
      for (const streak of [101, 102, 103]) WelfareCtrl.gInst().CS_21403(streak);
      EightLoginCtrl.gInst().CS_10141(day);
      YueKaCtrl.gInst().CS_31201(1);
      JbpCtrl.gInst().CS_30251(1);
      if (day === 1) WelfareCtrl.gInst().CS_21401(-1);
      await game.settle();
    }
    const second = day === 1 ? SIGN_IN[0] : 0;
    const expected = [SIGN_IN[day - 1], second, GIFTS[day - 1], MONTHLY];
    expect([day, jade() - before, lit()]).toEqual([
      day,
      expected.reduce<number>((sum, amount = 0) => sum + amount, 0),
      [0, 0, 0, 0],
    ]);
  }
}, 30_000);
