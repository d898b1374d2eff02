/*
 * Writes one stage and its gain as a line of text, green once the stage is reached and grey
 * before.
 */
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import type * as Fabao from './Fabao.pkg';

/** What a stage of tempering gives. */
export class FabaoTemperAttrItem extends component<typeof Fabao.FabaoTemperAttrItem>(
  'Fabao',
  'FabaoTemperAttrItem',
) {
  setData({ jie, tips }: Row<'fbsj_250'>, reached: number): void {
    // The current stage counts as reached: with reached 2, stages 1 and 2 are green and 3 is grey.
    const isReached = jie <= reached;
    const [name, value] = tips.split('+');
    this.c1.selectedPage = isReached ? 'reached' : 'ahead';
    this.contentLb.text = `【${jie}阶激活】${name}${HtmlUtil.font(`+${value}`, isReached ? ColorUtil.GREEN : '#6E817E')}`;
  }
}
