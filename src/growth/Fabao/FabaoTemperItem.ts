/*
 * Draws one material of tempering from what the page hands it, together with the amount in the
 * bag, which it looks up itself. It keeps no state, so a changed choice or bag shows only after
 * setData is called again.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as Fabao from './Fabao.pkg';
import type { Material } from './temperPage';

/** A material, how much the stage has had of it, and what each unit adds. */
export class FabaoTemperItem extends component<typeof Fabao.FabaoTemperItem>(
  'Fabao',
  'FabaoTemperItem',
  UIButton,
) {
  setData({ item, fed, constant, isDone }: Material, isChosen: boolean): void {
    const held = CommonUtils.getItemCount(Number(item.id));
    this.grid.setData(item);
    this.grid.numLb.text = StringUtil.convertNumber(held, 0);
    this.nameLb.text = HtmlUtil.font(item.cfg?.name ?? '', ColorUtil.ofQuality(item.quality));
    // Each pair of attribute id and value becomes a name with a green +value, joined by spaces; a
    // missing constant gives an empty text.
    this.xiaoguoLb.text = (CommonUtils.getConstCfg(constant)?.other ?? [])
      .map(
        ([id = 0, value]) => `${AttrNameConst.getAttrName(id)}${HtmlUtil.font(`+${value}`, ColorUtil.GREEN)}`,
      )
      .join(' ');
    this.c1.selectedPage = isDone ? 'full' : 'open';
    // A finished material shows a full bar of 1 out of 1, whatever its counts are.
    this.bar.max = isDone ? 1 : item.count;
    this.bar.value = isDone ? 1 : fed;
    this.selectImg.visible = isChosen;
    // A chosen material is framed even when none is held, but ticked only when there is some to
    // feed.
    this.checkBtn.selected = isChosen && held > 0;
    // Lit while feeding is possible: with 3 held and 9 of 10 fed it shows, with 10 of 10 it
    // doesn't.
    this.redImg.visible = !isDone && held > 0 && fed < item.count;
  }
}
