import { component } from '@/layer/layout/component';
import { UILabel } from '@/layer/widgets/UILabel';
import type * as Common from '../Common.pkg';

/** A picture by its address, or a few letters. */
export interface Mark {
  readonly url?: string;
  readonly text?: string | number;
}

/** A name between two marks: a camp and a grade, a quality and a step. Without a mark its disc is gone. */
export class NamePlaque extends component<typeof Common.NamePlaque>('Common', 'NamePlaque', UILabel) {
  override onConstruct(): void {
    this.setMarks();
  }

  setMarks(left?: Mark, right?: Mark): void {
    this.leftDisc.visible = Boolean(left);
    this.leftImg.url = left?.url ?? '';
    this.leftLb.text = left?.text;
    this.rightDisc.visible = Boolean(right);
    this.rightImg.url = right?.url ?? '';
    this.rightLb.text = right?.text;
  }
}
