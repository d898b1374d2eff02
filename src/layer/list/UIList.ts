import { UIComponent } from '../tree/UIComponent';
import type { UIObject } from '../tree/UIObject';

export interface ListOptions {
  /** The rows' component, "Package/Component". */
  item: string;
}

/** Rows made from one component and filled by a renderer. */
export class UIList<Row extends UIObject = UIComponent> extends UIComponent {
  renderer: ((index: number, row: Row) => void) | null = null;
}
