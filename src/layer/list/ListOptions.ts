import type { Pair } from '../layout/layout';

/** How a list lays out its rows. */
export interface RowsLayout {
  /**
   * Below each other, beside each other, in lines of several, or in such lines with every second one turned. A "line"
   * is one of text, such as a name and its badges: nothing in it scrolls, is selected or keeps touches from what lies
   * below, and where it would be too long all of it gets smaller.
   */
  rows?: 'down' | 'across' | 'line' | 'grid' | 'snake';
  /** How many stand in a line of a grid; as many as fit when it isn't said. */
  perLine?: number;
  /** Between two neighbours; a second number is for the lines of a grid. */
  gap?: number | Pair;
  /** Around all rows; a second number is for above and below. */
  padding?: number | Pair;
  /** Where rows stand that don't fill the width. */
  align?: 'start' | 'middle' | 'end';
}

export interface ListOptions extends RowsLayout {
  /** The rows' component, "Package/Component". */
  item?: string;
  /** Builds only the rows in view. */
  virtual?: true;
  /** A virtual list that begins anew after its last row. */
  endless?: true;
  /** How many rows are selected by taps: one at a time when it isn't said. */
  selection?: 'none' | 'one' | 'several';
  /** Lets touches beside the rows through to what lies below. */
  opaque?: false;
}
