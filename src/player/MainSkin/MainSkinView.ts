/*
 * Shows the player's skins in the window of YiShouSkin and adds the skill. Opening hands over the
 * rows of the table; drawSkin then fills in the skill of the skin on show, and the lower button
 * leads to wear or seek. Wearing goes out through MainSkinCtrl, while seek just tells how a skin
 * is come by.
 */
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type { UILoader } from '@/layer/pictures/UILoader';
import { type AnySkin, stateOf } from '@/pets/YiShouSkin/skinState';
import { YiShouSkinView } from '@/pets/YiShouSkin/YiShouSkinView';
import { Config } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';
import { rowIn } from '@/tables/rowIn';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { SkillOwner } from '@/ui/widgets/growth/skillDetails';
import type * as MainSkin from './MainSkin.pkg';
import { MainSkinCtrl } from './MainSkinCtrl';

/** The player's own skins, some of which have a skill, and which one he wears. */
@OrvaneViewReg(UIConstEnum.main_skin)
export class MainSkinView extends component<typeof MainSkin.MainSkinView, YiShouSkinView>(
  'MainSkin',
  'MainSkinView',
  YiShouSkinView,
) {
  static readonly uiRes = ['YiShouSkin'];

  protected override readonly screens = { own: UIConstEnum.main_skin, star: UIConstEnum.main_skin_star };
  protected override readonly activate = '激 活';

  override onConstruct(): void {
    super.onConstruct();
    // Reads this.skin at the tap, so one listener serves whichever skin is shown.
    this.frameImg.on(UIEvent.CLICK, () => {
      ViewMgr.open(UIConstEnum.fabao_skill_detail, { type: SkillOwner.Skin, id: this.skin.ID });
    });
  }

  override open(): void {
    this.show(Object.values(Config.zjpf_267));
  }

  protected override drawSkin(skin: AnySkin): void {
    super.drawSkin(skin);
    const { icon } = rowIn(Config.zjpf_267, skin.ID);
    // '0' gives 0 and means no skill; 'zj2' gives NaN, which differs from 0 as well, so the skill
    // is shown.
    const hasSkill = Number(icon) !== 0;
    this.frameImg.visible = this.skillLvLb.visible = hasSkill;
    if (!hasSkill) return;
    CommonManager.setSkillIconUrl(this.frameImg.getChild('icon') as UILoader, icon);
    // The rows of a skin differ by star but share the name, so the first will do.
    this.frameImg.title = DBRecord.fetchKvs('zjpfjn_267', { pf: skin.ID })[0]?.name ?? '';
    const { isOwned, stars } = stateOf(skin);
    this.skillLvLb.text = `${isOwned ? stars : 0}级`;
  }

  protected override wear({ ID }: AnySkin): void {
    MainSkinCtrl.gInst().CS_31933(ID);
  }

  protected override seek({ ID, star_limit, cost }: AnySkin): void {
    const [missing] = CommonUtils.makeItemListArr(cost);
    // Has to be asked first: a skin of a rank also has a cost, the token, whose tips would
    // otherwise show. Skin 6 has jhbh 5, so the name of that rank goes into the tip.
    if (star_limit === 1) {
      const rank = Object.values(Config.jhrw_113).find(
        ({ type }) => type === rowIn(Config.zjpf_267, ID).jhbh,
      );
      ViewMgr.gInst().showTips(`妖帝之路达到${rank?.name}激活`);
    } else if (missing) CommonUtils.showTips(missing);
  }
}
