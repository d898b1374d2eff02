/*
 * Offers the groups from getHeroArr and sends the chosen ones in a single request. The choice is a
 * list of places in #groups, kept in FuSangShuCtrl.indexArr, where the rows change it. Places mean
 * nothing once the groups are different, so both refresh and #confirm compare first and start
 * again through open if need be.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as FuSangShu from '../FuSangShu.pkg';
import { FuSangShuCtrl } from '../FuSangShuCtrl';
import type { StarGroup } from '../starGroups';

/** Raises all pets at once for which there are enough others. */
@OrvaneViewReg(UIConstEnum.fusangshu_upstar_key, LayerType.tipsLayer)
export class YiJianShengXIngDlg extends component<typeof FuSangShu.YiJianShengXIngDlg>(
  'FuSangShu',
  'YiJianShengXIngDlg',
) {
  #groups: readonly StarGroup[] = [];

  override onConstruct(): void {
    this.get_btn.onClick(() => this.#confirm());
  }

  /** With every group chosen. */
  open(): void {
    this.#groups = FuSangShuCtrl.gInst().getHeroArr();
    // Filled before the list is shown, because each row reads it to set its check box. Three
    // groups give [0, 1, 2].
    FuSangShuCtrl.gInst().indexArr = [...this.#groups.keys()];
    this.state.selectedIndex = Number(this.#groups.length > 0);
    this.list.show(this.#groups, (row, group, place) => row.setData(group, place));
  }

  /** What the player has chosen stays, unless pets that have come or gone make other groups. */
  refresh(): void {
    if (this.#hasChanged) this.open();
  }

  get #hasChanged(): boolean {
    return idsOf(FuSangShuCtrl.gInst().getHeroArr()) !== idsOf(this.#groups);
  }

  /** Other groups have to be seen first. */
  #confirm(): void {
    const hub = FuSangShuCtrl.gInst();
    if (this.#hasChanged) this.open();
    else if (!hub.indexArr.length) ViewMgr.gInst().showTips('至少选中一位异兽进行升星');
    else {
      hub.CS_1371({ generalUpgrade: hub.getYiJianStarArr().map(toUpgrade) });
      ViewMgr.close(UIConstEnum.fusangshu_upstar_key);
    }
  }
}

/**
 * Groups are arrays, which never equal each other by content, so their pets' ids are joined into
 * one string. The order counts as well. Two levels are flattened: the groups, then main, kin and
 * camp within them.
 */
function idsOf(groups: readonly StarGroup[]): string {
  return groups
    .flat(2)
    .map(({ id }) => id)
    .join();
}

/**
 * Keeps kin and camp as two separate entries of lossList, in that order.
 */
function toUpgrade([[main], ...given]: StarGroup) {
  const lossList = given.map((pets) => ({ guid: pets.map(({ id }) => id) }));
  return { guid: main.id, lossList, itemList: [] };
}
