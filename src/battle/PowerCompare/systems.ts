import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

/** The systems that make a player stronger, and what each one usually gives of his power. */
export const SYSTEMS: readonly { readonly id: number; readonly name: string; readonly share: number }[] = [
  { id: UIConstEnum.yishou, name: '异兽', share: 0.4 },
  { id: UIConstEnum.Equip, name: '装备', share: 0.2 },
  { id: UIConstEnum.fabao, name: '法宝', share: 0.14 },
  { id: UIConstEnum.yuanshen, name: '元神', share: 0.1 },
  { id: UIConstEnum.LunarMasion, name: '星宿', share: 0.08 },
  { id: UIConstEnum.yaoLing, name: '妖灵', share: 0.05 },
  { id: UIConstEnum.main_skin, name: '时装', share: 0.03 },
];
