import type { UIImage } from '@/layer/pictures/UIImage';
import { UIButton } from '@/layer/widgets/UIButton';

/** A button with a red dot. */
export class NoticeButton extends UIButton {
  redImg!: UIImage;

  get checkNotice(): boolean {
    return this.redImg.visible;
  }
  set checkNotice(value: boolean) {
    this.redImg.visible = value;
  }
}
