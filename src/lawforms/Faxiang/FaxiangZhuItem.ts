/*
 * Shows who stands in one place round a form, or which condition the place still waits for.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { YiShouSkinCtrl } from '@/pets/YiShouSkin/YiShouSkinCtrl';
import type { Row } from '@/tables/Config';
import type * as Faxiang from './Faxiang.pkg';
import type { FaxiangEntry } from './FaxiangEntry';
import { isPlaceOpen } from './places';

const SCALE = 0.85;

/** A place for a pet that assists, and what opens it. */
export class FaxiangZhuItem extends component<typeof Faxiang.FaxiangZhuItem, UIButton>(
  'Faxiang',
  'FaxiangZhuItem',
  UIButton,
) {
  setData(entry: FaxiangEntry, place: Row<'fxzz_618'>, pos: number): void {
    // Guid 0 stands for nobody. It finds no pet below, so kind stays undefined and the model is
    // removed.
    const guid = entry.lawFromHelpInfo.find((one) => one.pos === pos)?.guid ?? 0;
    const kind = YiShouCtrl.gInst().yiShouData.get(guid)?.base_id;
    // Even positions stand on the right and odd ones on the left. The negative scale mirrors the
    // pet on the left.
    const isRight = pos % 2 === 0;
    this.c3.selectedPage = isRight ? 'right' : 'left';
    if (kind) {
      const id = YiShouSkinCtrl.gInst().getModelId(kind);
      this.spineComp.setModel({ id, scaleX: isRight ? SCALE : -SCALE, scaleY: SCALE });
    } else this.spineComp.removeModel();
    // A pet in the place counts first; whether the place is open is only asked when it is empty.
    if (kind) this.c1.selectedPage = 'taken';
    else this.c1.selectedPage = isPlaceOpen(entry, place) ? 'open' : 'locked';
    // The star is named first: with star 3 and open1 5 the label says 5. Once the star is reached,
    // it says open2, the awakening.
    const lacksStar = entry.star < place.open1;
    this.c2.selectedPage = lacksStar ? 'star' : 'awakening';
    this.lockLb.text = lacksStar ? place.open1 : place.open2;
  }
}
