import { component } from '@/layer/layout/component';
import type * as Common from '../Common.pkg';
import { NoticeButton } from './NoticeButton';

const GLOW = 214;
/** The light is made for a button of this size. */
const [WIDTH, HEIGHT] = [200, 72];

/** A button that can glow. */
export class ComBtn2 extends component<typeof Common.ComBtn2, NoticeButton>(
  'Common',
  'ComBtn2',
  NoticeButton,
) {
  playEff(): void {
    this.spineComp.effImg.setScale(this.width / WIDTH, this.height / HEIGHT);
    this.spineComp.setUIEff(GLOW);
  }

  clearEff(): void {
    this.spineComp.clearSpineEff();
  }
}
