/*
 * Draws one row of the potentials page: the stars that open it, a caption coloured by whether the
 * pet has reached them, and a cell for each option. The options must share one star, since only
 * the first of them is asked for it.
 */
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { drawStars } from '@/ui/widgets/heads/drawStars';
import { starName } from '../stars/starName';
import type * as YiShou from '../YiShou.pkg';
import type { YiShouVo } from '../YiShouVo';

const OPEN = ColorUtil.TEXT;
const LOCKED = '#D02c00';

/** The potentials of one star. */
export class PotentialTier extends component<typeof YiShou.PotentialTier>('YiShou', 'PotentialTier') {
  setData(options: readonly Row<'ysxf_209'>[], pet: YiShouVo, selected: number): void {
    const star = options[0]?.xj ?? 0;
    drawStars(this.starList, star);
    this.nameLb.text = `${starName(star)}激活`;
    this.nameLb.color = pet.star >= star ? OPEN : LOCKED;
    this.list.show(options, (cell, cfg) => {
      cell.setData(cfg, pet);
      cell.selImg.visible = cfg.id === selected;
    });
  }
}
