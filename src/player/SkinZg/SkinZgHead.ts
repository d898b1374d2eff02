import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { Config, type Row } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as SkinZg from './SkinZg.pkg';

/** A skin to choose, and whose it is. */
export class SkinZgHead extends component<typeof SkinZg.SkinZgHead, UIButton>(
  'SkinZg',
  'SkinZgHead',
  UIButton,
) {
  setData({ head, pz, dyys }: Row<'yspf_209'>): void {
    CommonManager.setQualityGridUrl(this.gridImg, pz);
    CommonManager.setHeroHeadUrl(this.headImg, head);
    this.nameLb.text = rowIn(Config.yishou_209, dyys).name;
  }
}
