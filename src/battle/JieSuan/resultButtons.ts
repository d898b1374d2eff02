import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

/** Pages that bring their own buttons to leave or to go on; those for victories speak for both. */
export const WITH_OWN_BUTTONS: readonly number[] = [
  UIConstEnum.XiXingZhiLuJiesuan,
  UIConstEnum.zongzu_dtLieYaoJieSuan,
  UIConstEnum.ZhuluzhizhanJiesuan,
  UIConstEnum.MainLineChalSpecificReward,
  UIConstEnum.qiecuo_battle,
  UIConstEnum.tiandibang_battle_fail,
  UIConstEnum.ZongZuLinDi_JieSuan,
  UIConstEnum.XianMoZhiZhan_JieSuan,
  UIConstEnum.WenDingSanJie_JieSuan,
  UIConstEnum.xiuLuoZhanchang_jiesuan,
  UIConstEnum.DianFengDuiJue_jiesuan,
  UIConstEnum.SixiangTa_JieSuan,
  UIConstEnum.PengLaiGe_JieSuan,
  UIConstEnum.NorthFish_tiaozhanJieSuan,
  UIConstEnum.yaoLingMiJing_JieSuan,
];

/** Battles that belong to a row of others: one alone is neither played again nor counted. */
export const WITHOUT_REPLAY: readonly number[] = [
  UIConstEnum.XiXingZhiLuJiesuan,
  UIConstEnum.XianMoZhiZhan_JieSuan,
];

const BACK = '返回玩法';
const NEXT = '下一关';

const NEXT_TITLES: Readonly<Record<number, string>> = {
  [UIConstEnum.sanhuang]: BACK,
  [UIConstEnum.zongzu_trial]: BACK,
  [UIConstEnum.zhuxianjianzhen]: BACK,
  [UIConstEnum.daily_trial]: BACK,
  [UIConstEnum.tiandibang]: BACK,
  [UIConstEnum.lingxiao]: BACK,
  [UIConstEnum.hundun_trial]: BACK,
  [UIConstEnum.qiecuo]: '分享战斗',
};

/** What the button says that goes on after a battle of this system. */
export function nextTitleOf(systemID = 0): string {
  return NEXT_TITLES[systemID] ?? NEXT;
}
