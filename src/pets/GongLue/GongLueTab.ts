/*
 * Fills the tab of one lineup with its name, its red dot and how many of its kinds are in
 * tujianData.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type { Row } from '@/tables/Config';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { YiShouCtrl } from '../YiShou/YiShouCtrl';
import type * as GongLue from './GongLue.pkg';

const COMPLETE = '#7fff5d';
const INCOMPLETE = ColorUtil.RED1;

export class GongLueTab extends component<typeof GongLue.GongLueTab>('GongLue', 'GongLueTab', UIButton) {
  setData({ key, name, array }: Row<'tjzr_209'>): void {
    const { tujianData } = YiShouCtrl.gInst();
    const collected = array.filter((kind) => tujianData.has(kind)).length;
    this.title = name;
    this.redImg.visible = YiShouCtrl.gInst().checkGLTab(key);
    // With three of four kinds it reads 3/4 in the colour for incomplete, with all four 4/4 in the
    // other.
    this.labNum.text = `（${collected}/${array.length}）`;
    this.labNum.color = collected >= array.length ? COMPLETE : INCOMPLETE;
  }
}
