import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { YiShouSkinCtrl } from '../YiShouSkin/YiShouSkinCtrl';
import type * as Common from './Common.pkg';
import type { YiShouVo } from './YiShouVo';

const WHOLE = 100;

interface Survivor {
  readonly vo: YiShouVo;
  /** In hundredths. */
  readonly hp: number;
  /** The star to be shown. */
  readonly star: number;
}

/** A pet and what it has left of its life. */
export class YiShouProBar extends component<typeof Common.YiShouProBar>('Common', 'YiShouProBar', UIButton) {
  setData({ vo, hp, star }: Survivor): void {
    this.bar.max = WHOLE;
    this.bar.value = hp;
    this.grid.setData(vo, star, YiShouSkinCtrl.gInst().getWearSkinId(vo.base_id));
    this.grid.greyed = hp === 0;
  }
}
