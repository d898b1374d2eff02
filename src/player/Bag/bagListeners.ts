import { MsgType } from '@/core/events/MsgType';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

/** What features hear when an item of one of their systems has changed. */
export const BAG_LISTENERS: readonly (readonly [event: MsgType, systems: readonly number[]])[] = [
  [MsgType.yuanshen_update, [UIConstEnum.yuanshen, UIConstEnum.lianshen_fanxu]],
  [MsgType.zongzu_tuteng_update, [UIConstEnum.zongzu_tuteng]],
  [MsgType.yishou_update, [UIConstEnum.yishou]],
  [MsgType.chuidiao_update, [UIConstEnum.chuidiao_zhutian]],
  [
    MsgType.hundunAct_update,
    [
      UIConstEnum.hunduan_act,
      UIConstEnum.hundun_zhaohuan,
      UIConstEnum.hundun_trial,
      UIConstEnum.hundun_libao,
      UIConstEnum.hundun_task,
      UIConstEnum.hundun_zhanling,
    ],
  ],
  [
    MsgType.update_northFish_bag,
    [
      UIConstEnum.north_fish,
      UIConstEnum.north_fish_weekCard,
      UIConstEnum.north_fish_run,
      UIConstEnum.NorthFish_shouchong,
      UIConstEnum.NorthFish_cifu,
      UIConstEnum.NorthFish_duihuan,
      UIConstEnum.NorthFish_shilian,
    ],
  ],
  [MsgType.main_skin_bag_update, [UIConstEnum.main_skin]],
  [MsgType.update_xianyuan_xuyuanshu_update, [UIConstEnum.xianYuan_Main, UIConstEnum.xianYuan_xuyuanshu]],
  [MsgType.yaoling_redPoint, [UIConstEnum.yaoLing]],
  [MsgType.lunarMasion_red, [UIConstEnum.LunarMasion]],
];
