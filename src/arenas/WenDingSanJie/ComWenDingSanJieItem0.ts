/*
 * Shows one tier of the sign-up as a card: whether its demand is met, whether it is the tier
 * signed up for, and what a tap does. `setData` sets all of this anew on each call, so a card can
 * be filled again after the state changes.
 */
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { look } from '@/ui/look';
import { candidatesFor } from './candidatesFor';
import type * as WenDingSanJie from './WenDingSanJie.pkg';

const MET = { colour: '#ffffff', outline: look.onPicture.outline };
const UNMET = { colour: ColorUtil.CRIMSON, outline: look.onLight.outline };

/** The first tier, as it can be signed up for. */
export class ComWenDingSanJieItem0 extends component<typeof WenDingSanJie.ComWenDingSanJieItem0>(
  'WenDingSanJie',
  'ComWenDingSanJieItem0',
  UIButton,
) {
  /** Once the player has signed up for one of them, no tier takes taps. */
  setData(tier: number, signedUp: number): void {
    const { colour, outline } = candidatesFor(tier).areEnough ? MET : UNMET;
    this.txt_limit.outline = outline;
    this.txt_limit.text = StringUtil.formatColorString(Config.wdbm_254[tier]?.wzxs ?? '', colour);
    // With `signedUp` 2, the second card turns to `signed` and the others stay `open`, though
    // without their button. At 0 no card matches, as tiers count from 1.
    this.c1.selectedPage = tier === signedUp ? 'signed' : 'open';
    this.btn_dianjibaoming.visible = !signedUp;
    this.onClick(signedUp ? null : () => ViewMgr.open(UIConstEnum.WenDingSanJie_BaoMingSecond, tier));
  }
}
