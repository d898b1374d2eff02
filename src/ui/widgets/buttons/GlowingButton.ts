import type { SpineEffComp } from '../spine/SpineEffComp';
import { NoticeButton } from './NoticeButton';

const GLOW = 214;
/** The light is made for a button of this size. */
const [WIDTH, HEIGHT] = [200, 72];

/** A golden button that can glow. */
export class GlowingButton extends NoticeButton {
  spineComp!: SpineEffComp;

  playEff(): void {
    this.spineComp.effImg.setScale(this.width / WIDTH, this.height / HEIGHT);
    this.spineComp.setUIEff(GLOW);
  }

  clearEff(): void {
    this.spineComp.clearSpineEff();
  }
}
