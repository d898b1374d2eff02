import type { UIImage } from '@/layer/pictures/UIImage';
import { UIButton } from '@/layer/widgets/UIButton';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';

/** A button with a red dot. */
export class NoticeButton extends UIButton {
  redImg!: UIImage;

  get checkNotice(): boolean {
    return this.redImg.visible;
  }
  set checkNotice(value: boolean) {
    this.redImg.visible = value;
  }

  /** Some follow their dot from a drawing on. */
  override dispose(): void {
    ReddotMgr.gInst().unregister(this.redImg);
    super.dispose();
  }
}
