/*
 * Sets up the hub's views as samples: an entry names the id to open, and where needed the data to
 * prepare or pass and the taps that follow. Smelting needs equipment, so fillWardrobe hands
 * EquipCtrl an SC_350 as if the server had sent it.
 */
import type { Samples } from '@test/samples';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { EquipSlotStruct, SC_350 } from '@/player/Equip/Equip.messages';
import { EquipCtrl } from '@/player/Equip/EquipCtrl';
import { SLOTS } from '@/player/Equip/slots';
import { EquipStruct } from '@/protocol/structs';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

const PHOENIX = 10_001;
const { fusangshu_fenjie, fusangshu_equipSmelting, fusangshu_upstar, fusangshu_upstar_key } = UIConstEnum;
const { fusangshu_chongxiu, fusangshu_chongxiu_dia, fusangshu_bingjie } = UIConstEnum;

/** A set that is worn, and another that is no better. */
function fillWardrobe(): void {
  // Ids run on through both sets while the kinds differ: slot 1 would get 301 worn and 201 spare.
  const equipList = [...SLOTS, ...SLOTS].map((slot, index) => {
    const isWorn = index < SLOTS.length;
    return EquipStruct.create({
      id: index + 1,
      configId: (isWorn ? 300 : 200) + slot,
      state: Number(isWorn),
    });
  });
  // The slot's number doubles as the piece's id, which fits the ids above as long as SLOTS counts
  // up from 1.
  const equipSlotList = SLOTS.map((index) => EquipSlotStruct.create({ index, equipId: index }));
  EquipCtrl.gInst().SC_350(SC_350.create({ equipList, equipSlotList }));
}

export default {
  FuSangShuView: {
    id: fusangshu_fenjie,
    taps: ['ChildFuSangFenjie.list_sele[0]', 'ChildFuSangFenjie.list_sele[2]'],
  },
  'FuSangShuView.smelting': {
    prepare: fillWardrobe,
    id: fusangshu_equipSmelting,
    taps: ['EquipSmeltingView.btn_allsele'],
  },
  'FuSangShuView.dismissal': { id: fusangshu_bingjie, taps: ['ChildFuSangBingJie.quickBt'] },
  'FuSangShuView.stars': { id: fusangshu_upstar },
  YiJianShengXIngDlg: { id: fusangshu_upstar_key },
  'FuSangShuView.recultivate': { id: fusangshu_chongxiu },
  YiShouChongXiu: {
    id: fusangshu_chongxiu_dia,
    // A getter, so the pet is looked up when the data is read and not when this module loads.
    get data() {
      return YiShouCtrl.gInst().getVo(PHOENIX);
    },
  },
} satisfies Samples;
