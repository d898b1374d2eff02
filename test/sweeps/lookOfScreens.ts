import { type Look, lookOf } from './lookOf';
import { screensOpen } from './screensOpen';

/** What is different each time. */
const CHANGING = [
  /^TiandiBangView\.opponent/,
  /^ZongZuYaoQing\.list/,
  /^XianYuanQiangView\.list/,
  /^FriendView\.list/,
  /^ZongZuCreate\.(flag|emblem)/,
  /^SanHuangSearchView\.(list|doBtn)/,
  /^CampBattleSelectView\.(group_chat|bubble|lab_random)/,
  // The neighbours build on.
  /\.tower\.com_lou\d\b/,
  // News run over the screen, or come once a day.
  /\.(com_danmu|list_xiaoxi)\b/,
  // It comes up once a day.
  /^HunDunActTips$/,
  // It flashes once.
  /^SiXiangTaGuanXingView\.com_reward\.com_texiao$/,
  // It is ticked before the player has confirmed that.
  /\.btn_smdl$/,
  /^XianMoZhiZhanZuDuiView\.btn_check$/,
  // The buttons for testers add to it.
  /^ItemTips\.tipComp\.labNum$/,
  // They count down.
  /\.recruitBt(\.title)?$/,
  /\.redGroup\.redbar$/,
  /\.bar_shuaxin$/,
  // They rise and fade.
  /\.NorthFishBaoji#/,
  // It makes way for the page of the present stage.
  /^(CampBattle\w+|ZongZuLinDiNotOpen)View(\.transitionMask)?$/,
  // Whoever opens them has asked for what they list.
  /^(DianFengDuiJue|PengLaiGe)RankView\.list_rank/,
  /^SiXiangTaZhuQuanView\.(list_dazhenList|emptyTip)/,
  /Rec(or|ro)dView\.emptyTip$/,
  // Pets that have a seat go before the others.
  /^BuzhenView\.list_sele/,
  // The merchant is on his way from one to the other.
  /^ZhuXianJianZhenView\.(item16\.\w+|manBtn)$/,
];

/** What the player sees of all screens, as far as it stays the same by itself. */
export function lookOfScreens(screens = screensOpen()): Look {
  const parts = screens.flatMap((screen) => [...lookOf(screen)]);
  return new Map(parts.filter(([way]) => !CHANGING.some((pattern) => pattern.test(way))));
}
