import type { ComponentClass } from '@/layer/layout/component';
import type { UIComponent } from '@/layer/tree/UIComponent';

/** A page below a strip of tabs: a plain component that its host opens and closes. */
export interface TabPage extends UIComponent {
  open?(data?: unknown): void;
  close?(): void;
  uiShow?(): void;
}

export interface TabPageClass extends ComponentClass<TabPage> {
  readonly name: string;
  readonly uiRes?: readonly string[];
  checkOpen?(data: unknown): boolean;
}
