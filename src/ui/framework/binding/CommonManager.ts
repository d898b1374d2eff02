import { bindNamed } from '@/layer/layout/bind';
import { type UIPackage, UIPackages } from '@/layer/layout/UIPackages';
import type { UILoader } from '@/layer/pictures/UILoader';
import { PICTURE_FOLDERS } from './pictureFolders';

const COMMON = 'Common';
const FIGHT = 'Fight';

type PictureSetters = Record<keyof typeof PICTURE_FOLDERS, (loader: UILoader, name: string | number) => void>;

/** One setter for each kind of picture: it shows the picture of that name in a loader, or none without a name. */
const setters = Object.fromEntries(
  Object.entries(PICTURE_FOLDERS).map(([setter, [bundle, prefix]]) => [
    setter,
    (loader: UILoader, name: string | number) =>
      loader.setWithBundle(name === '' ? '' : prefix + name, bundle),
  ]),
) as PictureSetters;

/** The shared packages, and the pictures of the game by their kind. */
export const CommonManager = {
  ...setters,
  COMMON,
  Fight: FIGHT,

  /** The loaded package "Common"; null until the first login. */
  get commonpkg(): UIPackage | null {
    return UIPackages.gInst().find(COMMON);
  },

  /** Shared packages stay loaded for the whole run. */
  isCommon(pkg: string): boolean {
    return pkg === COMMON || pkg === FIGHT;
  },

  /** The address of a loaded package's item, else null. */
  getUrl(pkg: string, name: string): string | null {
    return UIPackages.gInst().addressOf(pkg, name);
  },

  getCommonUrl(name: string | number): string | null {
    return UIPackages.gInst().addressOf(COMMON, String(name));
  },

  /** Binds the named children, page controllers and transitions to fields of any target. */
  parseChildren: bindNamed,
};
