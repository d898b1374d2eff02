import { AttrNameConst } from '@/core/enums/AttrNameConst';
import type { UILoader } from '@/layer/pictures/UILoader';
import type { UIText } from '@/layer/text/UIText';
import { UIComponent } from '@/layer/tree/UIComponent';
import type { AttributeList } from '@/tables/attributeLists';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';

const { attrIconMap, getAttrName, getValByType } = AttrNameConst;

/** An attribute before and after a success. */
export interface Gain {
  readonly type: number;
  readonly value: number;
  readonly nextValue: number;
}

/** What a pet has of an attribute, and what it gets. */
export class GrowthRow extends UIComponent {
  attrIcon!: UILoader;
  nameLb!: UIText;
  attrLb0!: UIText;
  attrLb1!: UIText;
  spineComp!: SpineEffComp;

  setData({ type, value, nextValue }: Gain): void {
    this.attrIcon.url = CommonManager.getCommonUrl(attrIconMap[type] ?? type) ?? '';
    this.nameLb.text = getAttrName(type);
    this.attrLb0.text = getValByType(type, value);
    this.attrLb1.text = getValByType(type, nextValue);
  }
}

/** Both lists have their attributes in the same order; the later one may have more. */
export function gainsBetween(now: AttributeList, next: AttributeList): Gain[] {
  return next.map(([type, nextValue], place) => ({ type, value: now[place]?.[1] ?? 0, nextValue }));
}
