import type { DataAsset } from '@/layer/assets/DataAsset';
import type { Picture } from '@/layer/pictures/Picture';

/** What comes of an asset by the type that it is asked for as; anything may come without one. */
export interface AssetTypes {
  data: DataAsset;
  spriteFrame: Picture;
  texture: Picture;
}

export type AssetType = keyof AssetTypes;

/** Pictures have addresses below their file's. */
export function assetPath(path: string, type: AssetType | null): string {
  return type === 'spriteFrame' || type === 'texture' ? `${path}/${type}` : path;
}
