/*
 * Tells the sample runner how to open three equipment views, and fills the store first for the one
 * that shows a risen master.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { EquipCtrl } from './EquipCtrl';
import { Master } from './masters';
import { SLOTS } from './slots';

/** All slots have just come to the second level of their master. */
function strengthen(): void {
  const { equipViewData } = EquipCtrl.gInst();
  for (const slot of SLOTS) {
    const { equipId = 0 } = EquipCtrl.gInst().wornIn(slot) ?? {};
    // Level 20 in all slots meets master 2, which needs 2 × 10, and so follows the former level 1
    // given below.
    equipViewData.set(String(slot), { index: slot, equipId, strengLv: 20 });
  }
}

export default {
  EquipView: { id: UIConstEnum.Equip },
  EquipSuitSkinView: { id: UIConstEnum.EquipSuit, data: Master.Strengthen },
  EquipLvUpView: {
    prepare: strengthen,
    id: UIConstEnum.EquipLvUp,
    data: { kind: Master.Strengthen, former: 1 },
    sweep: 'decides',
  },
} satisfies Samples;
