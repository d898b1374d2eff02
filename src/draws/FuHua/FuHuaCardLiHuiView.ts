/*
 * Greets a hatched pet with its portrait, name, role, grade and skills over a full background. The
 * reward comes in as data on opening; its kind is made into a YiShouVo, from which all the rest is
 * drawn. A press on the background closes the view, and closing announces itself so that others
 * can go on.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { showSkills } from '@/pets/YiShou/showSkills';
import { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { GuideCtrl } from '@/player/Guide/GuideCtrl';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { gradeAt } from '@/ui/widgets/pets/petMarks';
import type { RewardStruct } from './FuHua.messages';
import type * as FuHua from './FuHua.pkg';

const RAYS = 204;

/** Greets one of the best pets. */
@OrvaneViewReg(UIConstEnum.fuhuaCardLiHui, LayerType.tipsLayer)
export class FuHuaCardLiHuiView extends component<typeof FuHua.FuHuaCardLiHuiView>(
  'FuHua',
  'FuHuaCardLiHuiView',
) {
  override onConstruct(): void {
    this.img_bg.onClick(() => ViewMgr.close(UIConstEnum.fuhuaCardLiHui));
  }

  /**
   * A reward without an item is treated as kind 0. Page 0 of c2 is for a pet the player never had,
   * page 1 for any other value of isNewOne.
   */
  open({ item, isNewOne }: RewardStruct): void {
    CommonManager.setBg(this.img_bg, 'FuHuaCardLiHuBg');
    this.c2.selectedIndex = isNewOne === 1 ? 0 : 1;
    this.#draw(YiShouVo.create(item?.configId ?? 0));
    GuideCtrl.gInst().updateGuide();
  }

  close(): void {
    this.portrait.clearData();
    this.rays.clearSpineEff();
    // Sent last, after the portrait and the rays are cleared, so listeners run when this view has
    // finished its own clearing.
    GameWorld.control.notify(MsgType.fuhua_lihuiViewClose);
  }

  #draw(pet: YiShouVo): void {
    const { cfg } = pet;
    // An unknown kind has no row; the page of c2 is set by then, but the portrait and texts stay
    // untouched.
    if (!cfg) return;
    this.c1.selectedIndex = pet.isHx() ? 0 : 1;
    this.rays.setUIEff(RAYS);
    this.portrait.setData({ id: pet.base_id });
    // The first character stands apart from the rest: 白泽 becomes 白 and 泽. A name of one character
    // leaves the second text empty.
    [this.names.txt_name1.text, this.names.txt_name2.text] = [cfg.name.charAt(0), cfg.name.slice(1)];
    this.profile.txt_desc.text = cfg.dingwei;
    this.qdImg.url = gradeAt(cfg.qiangdu);
    // A zhiye of 2 asks for the picture zhiye2; where none is found the url is emptied, so no
    // earlier pet's mark remains.
    this.profile.jobImg.url = CommonManager.getCommonUrl(`zhiye${cfg.zhiye}`) ?? '';
    showSkills(this.skillList, pet);
  }
}
