/*
 * Supplies each pet window with an id and the data to open it with, taken either from the player's
 * first pet or from a pet made up for a kind.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { kindCalled } from './kinds';
import { YiShouCtrl } from './YiShouCtrl';
import { YiShouVo } from './YiShouVo';

/** The player's first pet. */
const first = () => [...YiShouCtrl.gInst().yiShouData.values()][0];

export default {
  TuJianView: {
    id: UIConstEnum.yishou_tujian_info,
    // The data are getters, so the pets are looked up on each read and not when this module loads.
    get data() {
      return { vo: first(), camp: 0 };
    },
  },
  YiShouAttrTips: {
    id: UIConstEnum.yishou_attr_look,
    get data() {
      return first();
    },
  },
  SkillTalentTips: {
    id: UIConstEnum.yishou_tianfu,
    get data() {
      // Ten stars are enough for the talent marked 【10星激活】, which is still grey at nine.
      return Object.assign(YiShouVo.create(kindCalled('baize')), { star: 10 });
    },
  },
  YiShouJiBanView: {
    id: UIConstEnum.yishou_jiban,
    get data() {
      return [first()];
    },
  },
  ViewYiShouData: {
    id: UIConstEnum.yishou_look,
    get data() {
      return { yihsou: YiShouVo.create(kindCalled('hundun')), isSystem: true };
    },
  },
} satisfies Samples;
