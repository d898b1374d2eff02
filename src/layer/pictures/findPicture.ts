import { PackageItems } from '../layout/PackageItems';
import type { Picture } from './Picture';
import { Pictures } from './Pictures';

const REMOTE = /^(https?:\/\/|\/|data:image\/)/;

/** The picture that an item of a package stands for. */
export function itemPicture(address: string): Picture | null {
  const asset = PackageItems.gInst().assetAt(address);
  return asset === null ? null : Pictures.gInst().find(asset);
}

/** A remote picture, one in the text itself, one in a bundle, or a sprite of the toolkit. */
export function findPicture(url: string, bundle: string): Picture | null {
  const pictures = Pictures.gInst();
  if (REMOTE.test(url)) return pictures.remote(url);
  return pictures.find(url, bundle) ?? pictures.find(url);
}
