import { ItemJbType } from '@/core/enums/ComConst';
import type { UIImage } from '@/layer/pictures/UIImage';
import type { UILoader } from '@/layer/pictures/UILoader';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';

interface Marks {
  readonly iconImg: UILoader;
  readonly xdImg: UIImage;
}

/** The picture of a spirit's item, marked while it is to be had for a time only; 0 for none. */
export function showSpiritItem({ iconImg, xdImg }: Marks, item: number): void {
  const row = Config.daoju_201[item];
  if (row) CommonManager.setItemIconUrl(iconImg, row.icon);
  else iconImg.url = '';
  xdImg.visible = row?.jb === ItemJbType.xianding;
}
