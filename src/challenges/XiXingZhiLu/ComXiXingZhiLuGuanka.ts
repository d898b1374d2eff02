/*
 * Draws one stage of the road from its config row and two flags. Whether it is passed and whether
 * it is next are set on separate controllers, so neither flag changes what the other selects.
 */
import { component } from '@/layer/layout/component';
import { maskWith } from '@/layer/pictures/masks';
import type { Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as XiXingZhilu from './XiXingZhilu.pkg';

/** A stage on the road, with its guardian until he is beaten. */
export class ComXiXingZhiLuGuanka extends component<typeof XiXingZhilu.ComXiXingZhiLuGuanka>(
  'XiXingZhilu',
  'ComXiXingZhiLuGuanka',
) {
  override onConstruct(): void {
    maskWith(this.img_head, this.hole);
  }

  setData({ gk, tx }: Row<'xxzl_216'>, isPassed: boolean, isNext: boolean): void {
    this.c1.selectedPage = isPassed ? 'passed' : 'open';
    this.place.selectedPage = isNext ? 'next' : 'other';
    // The two states have a text each, and just the one in use is written.
    const name = isPassed ? this.txt_guanka1 : this.txt_guanka0;
    name.text = `第${gk}难`;
    // A passed stage no longer shows its guardian, so his picture is not requested.
    if (!isPassed) CommonManager.setHeadIcon(this.img_head, tx);
  }
}
