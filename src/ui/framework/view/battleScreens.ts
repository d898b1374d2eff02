import { UIConstEnum } from '../ids/UIConstEnum';

/** Systems whose battles have a view of their own over the field. */
export const COMPANIONS: Readonly<Record<number, UIConstEnum>> = {
  [UIConstEnum.XixingZhiluPutong]: UIConstEnum.XiXingZhiLuWarCom,
  [UIConstEnum.XixingZhiluKunNam]: UIConstEnum.XiXingZhiLuWarCom,
  [UIConstEnum.XixingZhiluEmeng]: UIConstEnum.XiXingZhiLuWarCom,
  [UIConstEnum.XianMoZhiZhan_porch]: UIConstEnum.XianMoZhiZhan_WarCom,
  [UIConstEnum.DianFengDuiJue_Main]: UIConstEnum.DianFengDuiJue_WarCom,
};

/** The battle's place among the full screens, and what lies over its field. */
export const BATTLE_SCREENS: readonly UIConstEnum[] = [
  UIConstEnum.temp,
  ...new Set(Object.values(COMPANIONS)),
];

/** Pop-ups without which no next fight follows. */
export const BETWEEN_FIGHTS = [UIConstEnum.XiXingZhiLuGainSelec, UIConstEnum.XianMoZhiZhan_WinJieSuan];
