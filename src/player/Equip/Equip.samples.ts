import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Master } from './masters';

export default {
  EquipView: { id: UIConstEnum.Equip },
  EquipSuitSkinView: { id: UIConstEnum.EquipSuit, data: { kind: Master.Strengthen, former: 2 } },
  EquipLvUpView: { id: UIConstEnum.EquipLvUp, data: Master.Strengthen },
} satisfies Samples;
