import { component } from '@/layer/layout/component';
import type * as YiShouSkin from './YiShouSkin.pkg';

/** What a skin gives. */
export class YiShouSkinAttr extends component<typeof YiShouSkin.YiShouSkinAttr>(
  'YiShouSkin',
  'YiShouSkinAttr',
) {}
