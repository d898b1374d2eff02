import { UIObject } from '../tree/UIObject';

export interface LoaderOptions {
  /** A package item's address, a path in a bundle, or a remote address. */
  url?: string;
  bundle?: string;
  /** How the picture fills the box: as it is, scaled to fit, or stretched. */
  fit?: 'none' | 'scale' | 'stretch';
  /** The loader takes the picture's size. */
  autoSize?: true;
}

/** A picture that code chooses. */
export class UILoader extends UIObject {}

let Extension: new () => UILoader = UILoader;

/** The game's own class, from which every loader is made. */
export function useLoaderClass(Class: new () => UILoader): void {
  Extension = Class;
}

export function loaderClass(): new () => UILoader {
  return Extension;
}
