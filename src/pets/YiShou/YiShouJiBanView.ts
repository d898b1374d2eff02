/*
 * Shows the bond of the first pet in a list and keeps the others for later. Closing the view opens
 * it again with the rest, so three pets give three views in turn, and the chain ends when the list
 * is empty.
 */
import { component } from '@/layer/layout/component';
import type { UIText } from '@/layer/text/UIText';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { YiShouCom } from '@/ui/widgets/pets/YiShouCom';
import type * as Common from './Common.pkg';
import { YiShouCtrl } from './YiShouCtrl';
import { YiShouVo } from './YiShouVo';

const NAME = '#c65f04';

/** What pets give each other: the bonds of several pets, one after the other. */
@OrvaneViewReg(UIConstEnum.yishou_jiban, LayerType.tipsLayer)
export class YiShouJiBanView extends component<typeof Common.YiShouJiBanView>('Common', 'YiShouJiBanView') {
  #next: readonly YiShouVo[] = [];

  open([pet, ...next]: readonly YiShouVo[]): void {
    // Kept before the early return, so that a pet without a bond does not cost the others their
    // turn.
    this.#next = next;
    const bond = pet && YiShouCtrl.gInst().getJiBanCfgById(pet.base_id);
    if (!bond) return;
    const [first, second] = bond.gouc[0] ?? [];
    // State 0 is for a bond of two pets, 1 for a bond with a single member.
    this.stateCtrl.selectedIndex = Number(!second);
    showMember(this.grid0, this.nameLb0, first);
    showMember(this.grid1, this.nameLb1, second);
    this.skillLb.text = HtmlUtil.color(`${bond.mz}：`, NAME) + bond.wenben;
    this.desLb.text = '异兽达到15星，自动激活羁绊';
  }

  close(): void {
    if (this.#next.length) ViewMgr.open(UIConstEnum.yishou_jiban, this.#next);
  }
}

function showMember(grid: YiShouCom, label: UIText, kind: number | undefined): void {
  if (!kind) return;
  // Made from the kind alone, so the player need not own this pet.
  const pet = YiShouVo.create(kind);
  grid.setData(pet);
  label.text = pet.cfg?.name;
}
