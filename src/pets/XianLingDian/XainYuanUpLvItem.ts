import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as XianLingDian from './XianLingDian.pkg';

const { attrIconMap, getAttrName, getValByType } = AttrNameConst;

interface Gain {
  readonly type: number;
  readonly value: number;
  readonly nextVal: number;
}

/** What an element gives now and with its next level. */
export class XainYuanUpLvItem extends component<typeof XianLingDian.XainYuanUpLvItem>(
  'XianLingDian',
  'XainYuanUpLvItem',
) {
  setData({ type, value, nextVal }: Gain): void {
    this.attrIcon.url = CommonManager.getCommonUrl(attrIconMap[type] ?? type) ?? '';
    this.nameLb.text = getAttrName(type);
    this.attrLb0.text = getValByType(type, value);
    this.attrLb1.text = getValByType(type, nextVal);
  }
}
