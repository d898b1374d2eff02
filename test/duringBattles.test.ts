/*
 * Checks that buttons which lead straight into a fight are refused while another battle runs. Each
 * row of the table names a screen with its data, a button on it and, where needed, a step that
 * brings the button into the right state. The test begins a battle, opens the screen, prepares it
 * and taps; then the player must read a hint and no request may have been sent.
 */
import { beginActivities } from '@zone/core/activities';
import { beforeEach, expect, test, vi } from 'vitest';
import { SC_31776 } from '@/arenas/DianFengDuiJue/DianFengDuiJue.messages';
import { TiandiBangCtrl } from '@/arenas/TiandiBang/TiandiBangCtrl';
import { SC_31746, SC_31752 } from '@/arenas/XiuLuoZhanChang/XiuLuoZhanChang.messages';
import { FightCtrl } from '@/battle/Fight/FightCtrl';
import { Requests } from '@/core/ctrl/Requests';
import { SC_31834 } from '@/mainline/SiXiangTa/SiXiangTa.messages';
import { leadTo } from '@/mainline/ZhuxianGuaji/ZhuxianGuaji.zone';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { type Game, startGame } from './harness/Game';

const {
  tiandibang,
  xiuLuoZhanchang_Main,
  xiuLuoZhanchang_recrod,
  SixiangTa_Challge,
  DianFengDuiJue_Main,
  DianFengDuiJue_Recrod,
  WenDingSanJie_PiPei,
  PengLaiGe_XunXian,
} = UIConstEnum;

const FIRST_TOWER = 1;
/** A tab of the records. */
const DEFENCES = 1;

let game: Game;
// Each row gets a new game, led far ahead and with its activities begun. Settling lets the news of
// this arrive before the battle starts.
beforeEach(async () => {
  game = await startGame();
  leadTo(game.player, 5010);
  beginActivities(game.zone, Infinity);
  await game.settle();
});

/** Each of them fights without a look at the formation. */
test.each<[string, [id: number, data?: unknown], string, (() => void)?]>([
  [
    'a fight of the arena that is skipped',
    [tiandibang],
    'TiandiBangView.opponent0.fightBtn',
    () => Object.assign(TiandiBangCtrl.gInst(), { isSkip: true }),
  ],
  [
    'a fight for a place that is skipped',
    [xiuLuoZhanchang_Main],
    'XiuLuoZhanChangMainView.page.com_hero0.btn_challeng',
    () => game.player.send(SC_31752, { status: 1 }),
  ],
  [
    'revenge for a lost defence',
    [xiuLuoZhanchang_recrod, DEFENCES],
    'XiuLuoZhanChangRecrodView.list_fangshou[0].btn_fuchou',
    () => game.player.send(SC_31746, { type: DEFENCES, reports: [{ playerData: { rid: 900_101 } }] }),
  ],
  [
    'a floor that somebody else fights for',
    [SixiangTa_Challge, FIRST_TOWER],
    'SiXiangTaChallgeView.btn_tiaozhan',
    () => game.player.send(SC_31834, { zhuQuanHero: { zhuZhan: 1 } }),
  ],
  ['a peak duel', [DianFengDuiJue_Main], 'DianFengDuiJueMainView.btn_pipei'],
  [
    'the record of a duel',
    [DianFengDuiJue_Recrod],
    'DianFengDuiJueRecordView.list_record[0].btn_huifang',
    () => game.player.send(SC_31776, { records: [{ time: 1 }] }),
  ],
  ['a match of the weekly ladder', [WenDingSanJie_PiPei], 'WenDingSanJiePiPeiView.btn_pipei'],
  ['a search for immortals', [PengLaiGe_XunXian], 'PengLaiGeXunXianView.btn_xunxian'],
])('%s waits until the present battle is over', async (_, screen, button, prepare) => {
  FightCtrl.gInst().CS_691();
  await game.settle();
  await game.open(...screen);
  // This runs when the screen is open, so that an answer sent by hand comes after what the zone
  // sent for the opening, and isn't replaced by it.
  prepare?.();
  await game.settle();
  // The spy comes last, since the battle and the opening of screens send requests of their own. It
  // still passes calls on, so a fight that wasn't held back would really be asked for.
  const send = vi.spyOn(Requests.gInst(), 'send');
  await game.tap(button);
  expect(game.read('FloatTipsView')).toContain('当前正在战斗中');
  expect(send).not.toHaveBeenCalled();
});
