/*
 * Shows the text it is opened with as a label in the floating layer, and centres itself on the
 * root at each `resize`.
 */
import { component } from '@/layer/layout/component';
import { UILabel } from '@/layer/widgets/UILabel';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type { ViewFguiBase } from '@/ui/framework/view/ViewFguiBase';
import type * as Common from '../Common.pkg';
import { centreOnRoot } from '../dialogs/centreOnRoot';

/** Stands while a lost connection is restored. */
@OrvaneViewReg(UIConstEnum.reconnect, LayerType.floaterLayer)
export class ReconnectView extends component<typeof Common.ReconnectView>(
  'Common',
  'ReconnectView',
  UILabel,
) {
  /**
   * `declare` keeps this a mere type: a real field would be set to undefined after the parent's
   * constructor and could wipe a value stored there.
   */
  declare base: ViewFguiBase;

  open(text: string): void {
    this.base.maskClickLimit = 1;
    this.title = text;
  }

  resize(): void {
    centreOnRoot(this);
  }
}
