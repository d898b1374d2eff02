import type { Samples } from '@test/samples';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SC_31930 } from './MainSkin.messages';
import { MainSkinCtrl } from './MainSkinCtrl';

/** Three of the player's skins. */
function dress(): void {
  const hasModels = [
    [1, 1],
    [2, 3],
    [3, 2],
  ].map(([skinId, star]) => ({ skinId, star }));
  MainSkinCtrl.gInst().SC_31930(SC_31930.create({ curModel: hasModels[1], hasModels }));
}

export default {
  MainSkinView: { prepare: dress, id: UIConstEnum.main_skin },
  MainSkinUpView: {
    prepare: dress,
    id: UIConstEnum.main_skin_star,
    get data() {
      return Config.zjpf_267[2];
    },
  },
} satisfies Samples;
