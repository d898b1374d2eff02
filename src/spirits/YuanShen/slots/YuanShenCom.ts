import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { Config } from '@/tables/Config';
import { drawStars } from '@/ui/widgets/heads/drawStars';
import { pictureAt } from '@/ui/widgets/pets/petMarks';
import type * as Common from '../Common.pkg';
import { showSpiritItem } from '../showSpiritItem';

/** A spirit in the frame of its quality, with its stars. */
export class YuanShenCom extends component<typeof Common.YuanShenCom, UIButton>(
  'Common',
  'YuanShenCom',
  UIButton,
) {
  /** The row of its star. */
  yuanshen_id = 0;

  setData(bookId: number): void {
    const { ystb = 0, yspz = 1, ysxj = 0 } = Config.ysjcdj_110[bookId] ?? {};
    this.yuanshen_id = bookId;
    this.gridBg.url = pictureAt(`grid${yspz}`);
    showSpiritItem(this, ystb);
    drawStars(this.starList, ysxj);
  }
}
