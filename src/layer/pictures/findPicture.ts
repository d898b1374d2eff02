import type { Picture } from './Picture';
import { Pictures } from './Pictures';

const REMOTE = /^(https?:\/\/|\/|data:image\/)/;

/** A sprite by its name or its address: "ui://Bag/star" is the sprite "Bag/star", and belongs to that package. */
export function itemPicture(address: string): Picture | null {
  return Pictures.gInst().find(address.replace('ui://', ''));
}

/** A remote picture, one in the text itself, one in a bundle, or a sprite of the toolkit. */
export function findPicture(url: string, bundle: string): Picture | null {
  const pictures = Pictures.gInst();
  if (REMOTE.test(url)) return pictures.remote(url);
  return pictures.find(url, bundle) ?? pictures.find(url);
}
