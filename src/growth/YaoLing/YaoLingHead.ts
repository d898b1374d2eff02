/*
 * Draws a spirit's head picture and its stars; an id without a row in the table gives an empty
 * name for the picture.
 */
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { drawStars } from '@/ui/widgets/heads/drawStars';
import type * as YaoLing from './YaoLing.pkg';

/** A spirit at a star. */
export class YaoLingHead extends component<typeof YaoLing.YaoLingHead>('YaoLing', 'YaoLingHead') {
  setData(id: number, star: number): void {
    CommonManager.setYaoLingIcon(this.iconImg, Config.yllx_268[id]?.head ?? '');
    drawStars(this.starList, star);
  }
}
