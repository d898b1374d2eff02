import { UIEvent } from '@/layer/events/UIEvent';
import type { UIInput } from '@/layer/text/UIInput';
import { CommonUtils } from './CommonUtils';

/** Some hosts have a keyboard of their own. */
export function typeOnHost(field: UIInput): void {
  field.on(UIEvent.CLICK, () => {
    CommonUtils.onTextBegin();
    CommonUtils.onTextEnd((text) => {
      if (text) field.type(text);
    });
  });
}
