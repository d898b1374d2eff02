import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { YiShouSkinCtrl } from '@/pets/YiShouSkin/YiShouSkinCtrl';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as Common from './Common.pkg';

const HEIGHT = 112;
const HEIGHT_WITH_LIFE = 136;

/** A pet to choose for a formation. */
export class BuZhenGridCom extends component<typeof Common.BuZhenGridCom>(
  'Common',
  'BuZhenGridCom',
  UIButton,
) {
  vo: YiShouVo | undefined;

  setData(pet: YiShouVo, showChaos = false): void {
    this.vo = pet;
    this.comp.setData(pet, 0, YiShouSkinCtrl.gInst().getWearSkinId(pet.base_id), showChaos);
    this.comp.showLv(true);
  }

  /** In percent, for fights after which wounds last. */
  showLife(life: number | undefined): void {
    this.bar.visible = life !== undefined;
    this.bar.value = life ?? 0;
    this.greyed = life === 0;
    this.height = life === undefined ? HEIGHT : HEIGHT_WITH_LIFE;
  }

  /** The number of the team in which it sits, where there are several. */
  showTeam(team: number | undefined): void {
    this.c2.selectedIndex = team === undefined ? 0 : 1;
    if (team !== undefined) CommonManager.setBuZhenDuiWuItemIcon(this.img_duiwu, `dfdj_duiwu_${team + 1}`);
  }
}
