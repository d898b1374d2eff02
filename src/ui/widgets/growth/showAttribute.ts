import { AttrNameConst } from '@/core/enums/AttrNameConst';
import type { UILoader } from '@/layer/pictures/UILoader';
import type { UIText } from '@/layer/text/UIText';
import { CommonManager } from '@/ui/framework/binding/CommonManager';

/** An attribute's id and value, as tables list them. */
export type Attribute = readonly [id: number, value: number];

/** Shows the picture and the name of an attribute. */
export function showAttribute(icon: UILoader, label: UIText, id: number): void {
  icon.url = CommonManager.getCommonUrl(id) ?? '';
  label.text = AttrNameConst.getAttrName(id);
}
