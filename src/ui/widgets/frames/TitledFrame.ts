import { UILabel } from '@/layer/widgets/UILabel';

/** A frame whose plaque shows only with a title: some screens bring a head of their own. */
export class TitledFrame extends UILabel {
  override get title(): string {
    return super.title;
  }
  override set title(value: string | number) {
    super.title = value;
    Object.assign(this.getChild('plaque') ?? {}, { visible: this.title !== '' });
  }
}
