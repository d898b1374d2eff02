/*
 * Opens a shop screen, lets the zone send a complete state in which something is already bought,
 * and expects the offer to read differently afterwards. The messages go out directly from the
 * player object of the zone, with no purchase asked for, so the view has to redraw from the
 * message alone. Where a state has many other fields, the case copies the client's present one and
 * alters just `orderBuyState`.
 */
import type { Player } from '@zone/Player';
import { expect, test } from 'vitest';
import { SC_10252 } from '@/arenas/SanHuang/SanHuang.messages';
import { SanHuangCtrl } from '@/arenas/SanHuang/SanHuangCtrl';
import { SC_10350 } from '@/draws/FaBaoChouJiang/FaBaoChouJiang.messages';
import { SC_10190 } from '@/draws/YuanShengChoujiang/YuanShengChoujiang.messages';
import { SC_23900 } from '@/growth/YaoLing/YaoLing.messages';
import { SC_10450 } from '@/lawforms/Faxiang/Faxiang.messages';
import { SC_10470 } from '@/lawforms/FaxiangGame/FaxiangGame.messages';
import { FaxiangGameCtrl } from '@/lawforms/FaxiangGame/FaxiangGameCtrl';
import { SC_31910 } from '@/spirits/ShenTong/ShenTong.messages';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { startGame } from './harness/Game';

const { YuanShengChoujiangLibao, FaBaoChouJiangLiBao, faxiang_ganwu_gift, shenYanxi_gift } = UIConstEnum;
const { yaoLingGift, faxiang_game_zl, sanhuang_zl } = UIConstEnum;
/**
 * Says that pack 1 has been bought once. Three of the messages carry it under different field
 * names.
 */
const FREE_PACK = { giftId: 1, buyNum: 1 };

/** A server may tell it after each purchase, instead of what has changed. */
test.each<[part: string, screen: number, tell: (player: Player) => void]>([
  [
    'YuanShengLiBaoView.list_reward[0]',
    YuanShengChoujiangLibao,
    (player) => player.send(SC_10190, { qs: 2, giftInfo: [{ giftId: 21, buyNum: 1 }] }),
  ],
  [
    'FaBaoChouJiangLiBaoView.list_reward[0]',
    FaBaoChouJiangLiBao,
    (player) => player.send(SC_10350, { weaponGiftInfo: [FREE_PACK] }),
  ],
  [
    'FaxiangGiftView.list[0]',
    faxiang_ganwu_gift,
    (player) => player.send(SC_10450, { LawFromGiftInfo: [FREE_PACK] }),
  ],
  [
    'ShenYanxiGiftView.list[0]',
    shenYanxi_gift,
    (player) => player.send(SC_31910, { buyMap: [{ key: 1, value: 1 }] }),
  ],
  ['YaoLingGiftView.list[0]', yaoLingGift, (player) => player.send(SC_23900, { giftList: [1] })],
  [
    'FaxiangGameZlView.zhanling.getBtn',
    faxiang_game_zl,
    (player) => player.send(SC_10470, { ...FaxiangGameCtrl.gInst().state, orderBuyState: 1 }),
  ],
  [
    'SanHuangZlView.zhanling.getBtn',
    sanhuang_zl,
    (player) => player.send(SC_10252, { ...SanHuangCtrl.gInst().sanhuangData, orderBuyState: 1 }),
  ],
])('%s sells what the whole state leaves for sale', async (part, screen, tell) => {
  const game = await startGame();
  await game.open(screen);
  // The offer must be on screen and read before the message is sent, or there would be nothing to
  // compare with.
  const before = game.read(part);
  tell(game.player);
  await game.settle();
  // Asks merely for a difference, so the wording or look of a sold offer may change freely.
  expect(game.read(part)).not.toBe(before);
});
