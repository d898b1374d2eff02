import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

/** Entries without a panel of their own, and the system that each opens with; null: the caller has to say. */
export const ENTRIES: Readonly<Record<number, number | null>> = {
  [UIConstEnum.XianShiHuoDong]: null,
  [UIConstEnum.welfare_hall]: UIConstEnum.daily_check,
  [UIConstEnum.recharge_main]: UIConstEnum.recharge,
  [UIConstEnum.fund]: UIConstEnum.fund_super,
  [UIConstEnum.kunlun]: UIConstEnum.kunlun,
  [UIConstEnum.treasure_main]: UIConstEnum.treasure_main,
  [UIConstEnum.PengLaiGe_Main]: UIConstEnum.PengLaiGe_Main,
  [UIConstEnum.transfer_enter]: UIConstEnum.transfer_enter,
  [UIConstEnum.NiuDang_entry]: UIConstEnum.NiuDang_entry,
};
