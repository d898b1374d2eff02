import type { UILoader } from '@/layer/pictures/UILoader';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { type Look, ZhuangBanEnum } from './looks';

/** Shows the picture of a title or of a chat bubble. */
export function showWideLook(loader: UILoader, { type, resource }: Look): void {
  const picture = resource[1] ?? '';
  if (type === ZhuangBanEnum.chenghao) CommonManager.setTitleIcon(loader, picture);
  else CommonManager.setChatFrameIcon(loader, picture);
}
