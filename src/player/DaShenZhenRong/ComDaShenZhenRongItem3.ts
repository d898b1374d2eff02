/*
 * Shows one pet with its place and name, and acts as a button as a whole. setData builds the pet's
 * YiShouVo from its id, draws from it and keeps it for the tap.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as DaShenZhenRong from './DaShenZhenRong.pkg';

/** One of the best-liked pets; a tap opens its page of the pictorial. */
export class ComDaShenZhenRongItem3 extends component<typeof DaShenZhenRong.ComDaShenZhenRongItem3, UIButton>(
  'DaShenZhenRong',
  'ComDaShenZhenRongItem3',
  UIButton,
) {
  setData(gid: number, place: number): void {
    const vo = YiShouVo.create(gid);
    CommonManager.setRankIcon(this.indxeImg, place);
    this.com_hero.setData(vo);
    this.txt_name.text = vo.cfg?.name;
    // The page gets the same vo that is drawn here, so both show one pet.
    this.onClick(() => ViewMgr.open(UIConstEnum.yishou_tujian_info1, { vo, camp: 0 }));
  }
}
