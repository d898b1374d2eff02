/*
 * Puts the two windows of the player's skins on show, with the same wardrobe filled in beforehand.
 */
import type { Samples } from '@test/samples';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SC_31930 } from './MainSkin.messages';
import { MainSkinCtrl } from './MainSkinCtrl';

/** Three of the player's skins. */
function dress(): void {
  // One object is both the worn skin and its entry among the owned, so their stars agree.
  const curModel = { skinId: 2, star: 3 };
  const hasModels = [{ skinId: 1, star: 1 }, curModel, { skinId: 3, star: 2 }];
  MainSkinCtrl.gInst().SC_31930(SC_31930.create({ curModel, hasModels }));
}

export default {
  MainSkinView: { prepare: dress, id: UIConstEnum.main_skin, sweep: 'decides' },
  MainSkinUpView: {
    prepare: dress,
    id: UIConstEnum.main_skin_star,
    // A getter, so the row is looked up when asked for and not while the module loads.
    get data() {
      return Config.zjpf_267[2];
    },
  },
} satisfies Samples;
