/*
 * Pairs button labels with actions for the debug screen that lists them. Most entries open a
 * screen by its id, some with data for it, while two run functions of their own because one plain
 * open call is not enough for them. Nothing runs until an entry's action is called.
 */
import { openByStage } from '@/arenas/WenDingSanJie/openByStage';
import { WenDingSanJieVo } from '@/arenas/WenDingSanJie/WenDingSanJieVo';
import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenViewState } from '@/battle/BuZhen/BuzhenViewState';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';

interface Shortcut {
  readonly label: string;
  readonly go: () => void;
}

/**
 * Wraps the call in a function, so building the table opens nothing. The data goes to the screen
 * as it is: the level-up screen gets the level 2, and the entry for weekly and monthly limits
 * opens the recharge screen with another screen's id.
 */
const opening = (label: string, id: number, data?: unknown): Shortcut => ({
  label,
  go: () => ViewMgr.open(id, data),
});

/**
 * Hides the browser's global of the same name within this module.
 */
const screen = UIConstEnum;

/** Straight to the screens of features, past the way on which players reach them. */
export const shortcuts: readonly Shortcut[] = [
  opening('异兽共鸣', screen.gongming),
  opening('孵化', screen.fuhuaBase),
  { label: '布阵', go: arrange },
  opening('主线挂机', screen.MainLineChallenge),
  opening('等级提升', screen.levelUp_show, 2),
  opening('技能效果', screen.GMskill_Test),
  opening('装备', screen.Equip),
  opening('西行之路', screen.XixingZhiluPutong),
  opening('充值', screen.rechargeEntry),
  opening('涿鹿之战', screen.ZhuluzhizhanBase),
  opening('每周每月限购', screen.rechargeEntry, screen.MeiZhouMeiYueXianGou),
  { label: '问鼎三界', go: climb },
  opening('修罗战场', screen.xiuLuoZhanchang_Main),
  opening('巅峰对决', screen.DianFengDuiJue_Main),
  opening('大神阵容', screen.DaShenZhenRong_Main),
  opening('混沌直购', screen.hundun_ZhiGou),
  opening('消消乐', screen.xiaoxiaole),
  opening('删测返利', screen.ShanCeFanLi_QuDao),
  opening('好评有礼', screen.HaoPingYouLi_QuDao),
  opening('北冥有鱼', screen.north_fish_main),
  opening('法相小游戏', screen.faxiang_game_wal3),
  opening('扭蛋', screen.NiuDang_Main),
  opening('妖灵秘境', screen.yaoLingMiJing_Main),
  opening('拼图小游戏', screen.minigameBee),
];

/**
 * This and climb are function declarations, so the table above can already refer to them while it
 * is being built.
 */
function arrange(): void {
  BuzhenCtrl.gInst().openBuzhenViewByType({
    buzhenType: BuzhenType.MainStory,
    deploymentStatus: BuzhenViewState.default,
  });
}

function climb(): void {
  openByStage();
  WenDingSanJieVo.gInst().MeiRePipeiRed();
}
