import { UIObject } from '../tree/UIObject';

export interface ImageOptions {
  sprite: string;
  /** Multiplies the picture's colours. */
  tint?: string;
}

/** A picture of the atlas, stretched by its nine-slice when its box is larger. */
export class UIImage extends UIObject {}
