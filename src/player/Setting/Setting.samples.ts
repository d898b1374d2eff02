/*
 * Lists the screens to sample by the id that opens them. Two entries open one screen again and tap
 * a button first, to reach another tab.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

export default {
  SettingMain: { id: UIConstEnum.SettingMain },
  ChangeName: { id: UIConstEnum.ChangeName },
  YinLiang: { id: UIConstEnum.YinLiang },
  DuihuanCode: { id: UIConstEnum.DuihuanCode },
  ZhuangBan: { id: UIConstEnum.ZhuangBan },
  'ZhuangBan.frames': { id: UIConstEnum.ZhuangBan, taps: ['ZhuangBan.touxiangkuangTabBtn'] },
  'ZhuangBan.bubbles': { id: UIConstEnum.ZhuangBan, taps: ['ZhuangBan.liaotiankuangBtn'] },
} satisfies Samples;
