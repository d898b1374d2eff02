/*
 * Gives for each skin screen the id that opens it and the data that it takes, with a step before
 * it where the player should own the skin.
 */
import type { Samples } from '@test/samples';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { kindCalled } from '../YiShou/kinds';
import { YiShouVo } from '../YiShou/YiShouVo';
import { PET_SKINS } from './skins';
import { YiShouSkinCtrl } from './YiShouSkinCtrl';

const frost = PET_SKINS.find(({ coat }) => coat === 'jiuwei@205')?.id ?? 0;

/** The player gets the skin and raises it. */
function own(): void {
  const store = YiShouSkinCtrl.gInst();
  // Activation must come first, since the zone raises just what has a star already. The skin ends
  // at two stars.
  store.CS_10211(frost);
  store.CS_10213(frost);
}

export default {
  YiShouSkinView: {
    prepare: own,
    id: UIConstEnum.yishou_skin,
    // A getter, so the pet is made when the data is asked for, not when this module loads.
    get data() {
      return Object.assign(YiShouVo.create(kindCalled('jiuwei')), { skin_jump: frost });
    },
  },
  YiShouSkinLockView: {
    prepare: own,
    id: UIConstEnum.yishou_skin_lock,
    get data() {
      return Config.yspf_209[frost];
    },
  },
  YiShouSkinAttrView: {
    id: UIConstEnum.yishou_skin_attr,
    get data() {
      return Config.yspf_209[frost];
    },
  },
  YiShouSkinFashionView: { id: UIConstEnum.yishou_skin_fashion, data: frost },
} satisfies Samples;
