/** What markup says of a piece of text; all else comes from the text's own look. */
export interface Marks {
  readonly color?: string;
  readonly size?: number;
  readonly bold?: true;
  readonly underline?: true;
  /** What a tap on it is about. */
  readonly link?: string;
  /** Pieces with the same number stay in one line. */
  readonly together?: number;
}

/** A picture among the letters, in the middle of the line. */
export interface InlinePicture {
  /** A path or a package item's address. */
  readonly source: string;
  /** The picture's own when absent. */
  readonly height?: number;
  /** Moves it down. */
  readonly offset?: number;
}

/** A piece of text of one kind. */
export interface Run {
  readonly text: string;
  readonly marks: Marks;
  readonly picture?: InlinePicture;
}
