import type { LayoutSpec } from '../layout/layout';
import { UIComponent } from '../tree/UIComponent';
import { UIBar } from './UIBar';
import { UIButton } from './UIButton';
import { UILabel } from './UILabel';
import { UISlider } from './UISlider';

/** What a layout's `kind` makes of a component that has no class of its own. */
const KINDS = { label: UILabel, button: UIButton, bar: UIBar, slider: UISlider };

export type Kind = keyof typeof KINDS;

/** The class that a component with this layout extends at least. */
export type KindOf<L extends LayoutSpec> = L extends { kind: infer K extends Kind }
  ? InstanceType<(typeof KINDS)[K]>
  : UIComponent;

export function classOfKind(kind: Kind | undefined): new () => UIComponent {
  return kind ? KINDS[kind] : UIComponent;
}
