import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { Config, type Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as ChuiDiao from './ChuiDiao.pkg';
import { ChuiDiaoCtrl } from './ChuiDiaoCtrl';

const UNKNOWN = 'fish';

/** A fish in its cell. In the book it is a shadow until it is activated, and shines when it can rise. */
export class ChuiDiaoGrid extends component<typeof ChuiDiao.ChuiDiaoGrid>(
  'ChuiDiao',
  'ChuiDiaoGrid',
  UIButton,
) {
  setData(fish: Row<'cdfish_255'>, isInBook = false): void {
    const store = ChuiDiaoCtrl.gInst();
    const [[, item = 0] = []] = fish.item;
    this.gridBg.url = CommonManager.getCommonUrl(`grid${fish.pz}`) ?? '';
    if (isInBook && !store.levelOf(fish)) CommonManager.setChuiDiaoIcon(this.iconImg, UNKNOWN);
    else CommonManager.setItemIconUrl(this.iconImg, Config.daoju_201[item]?.icon ?? '');
    this.redImg.visible = isInBook && store.canRise(fish);
  }
}
