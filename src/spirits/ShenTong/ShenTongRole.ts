import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type * as ShenTong from './ShenTong.pkg';

/** Shows nothing at all, not even that there is room. */
export const NOBODY = -1;

/** Who holds an ability. */
export class ShenTongRole extends component<typeof ShenTong.ShenTongRole, UIButton>(
  'ShenTong',
  'ShenTongRole',
  UIButton,
) {
  /** A model, 0 for a free place, or nobody. */
  setData(model: number): void {
    if (model > 0) this.spineComp.setModel({ id: model, scaleX: SCALE, scaleY: SCALE });
    else this.spineComp.removeModel();
    if (model === NOBODY) this.c1.selectedPage = 'none';
    else this.c1.selectedPage = model ? 'taken' : 'empty';
  }
}

/** Models are made for battles. */
const SCALE = 1.1;
