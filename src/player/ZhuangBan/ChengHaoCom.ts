/*
 * Fills one wide cell with a look's picture, bonuses, tick and red dot. setData writes each of
 * these whatever the look, so a cell used again for another look keeps nothing of the former. A
 * look without bonuses gets a red heading and the words 暂无.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import type * as Setting from '../Setting/Setting.pkg';
import { canActivate, isWorn, type Look } from './looks';
import { showWideLook } from './showWideLook';

/** A title or a chat bubble among those to choose from. */
export class ChengHaoCom extends component<typeof Setting.ChengHaoCom>('Setting', 'ChengHaoCom', UIButton) {
  setData(look: Look, isOwned: boolean): void {
    const bonuses = look.attr.map(
      ([id, value]) => `${AttrNameConst.getAttrName(id)}+${AttrNameConst.getValByType(id, value)}\n`,
    );
    this.propTitle.text = '属性加成';
    this.propTitle.color = bonuses.length ? ColorUtil.TEXT : ColorUtil.RED;
    this.propDesc.text = bonuses.join('') || '暂无';
    showWideLook(this.chenghaoIcon, look);
    this.used.visible = isWorn(look);
    this.redImg.visible = canActivate(look);
    this.greyed = !isOwned;
    // On a grey cell the selection frame and the red dot keep their colours.
    for (const mark of [this.sel, this.redImg]) mark.greyed = false;
  }
}
