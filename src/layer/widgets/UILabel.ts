import { UIComponent } from '../tree/UIComponent';

export interface LabelOptions {
  title?: string | number;
  /** The address of a picture. */
  icon?: string;
}

/** Shows its title and its icon in the children "title" and "icon". */
export class UILabel extends UIComponent {
  #title = '';
  #icon = '';

  get title(): string {
    return this.#title;
  }
  set title(value: string | number) {
    this.#title = String(value);
    Object.assign(this.getChild('title') ?? {}, { text: this.#title });
  }

  get icon(): string {
    return this.#icon;
  }
  set icon(value: string) {
    this.#icon = value;
    Object.assign(this.getChild('icon') ?? {}, { url: value });
  }

  override _setUp(options: LabelOptions): void {
    if (options.title !== undefined) this.title = options.title;
    if (options.icon !== undefined) this.icon = options.icon;
  }
}
