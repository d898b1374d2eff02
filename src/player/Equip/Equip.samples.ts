import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Master } from './masters';

export default {
  EquipView: { id: UIConstEnum.Equip },
  EquipSuitSkinView: { id: UIConstEnum.EquipSuit, data: Master.Strengthen },
  EquipLvUpView: { id: UIConstEnum.EquipLvUp, data: { kind: Master.Strengthen, former: 0 } },
} satisfies Samples;
