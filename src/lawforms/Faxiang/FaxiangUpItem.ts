import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as Faxiang from './Faxiang.pkg';
import { FaxiangCtrl } from './FaxiangCtrl';

const EMPTY = 1;

/** A slot of a law form, with its rune. */
export class FaxiangUpItem extends component<typeof Faxiang.FaxiangUpItem, UIButton>(
  'Faxiang',
  'FaxiangUpItem',
  UIButton,
) {
  setData(runeId: number, pos: number): void {
    const rune = Config.daoju_201[runeId];
    this.cellImg.url = CommonManager.getCommonUrl(`grid${rune?.quality ?? EMPTY}`) ?? '';
    this.pzIcon.visible = !!rune;
    this.addImg.visible = !rune;
    if (rune) CommonManager.setItemIconUrl(this.pzIcon, rune.icon);
    this.redImg.visible = FaxiangCtrl.gInst().checkXqPosRed(pos);
  }
}
