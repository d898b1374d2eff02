import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type { ViewFguiBase } from '@/ui/framework/view/ViewFguiBase';
import { drawEvent } from './drawEvents';
import type * as FiveQianChou from './FiveQianChou.pkg';
import { FiveQianChouCtrl } from './FiveQianChouCtrl';
import { FiveQianChouVo } from './FiveQianChouVo';

const PAST_DAY = 2;

/** The result that the player is about to claim. */
interface Claim {
  /** 1 for a result of today, 2 for one of a past day. */
  readonly jmtype: 1 | 2;
  readonly pos: number;
  readonly gidArr: readonly number[];
  /** The past day. */
  readonly tianshu?: number;
  readonly actId?: number;
}

/** Asks before a result is claimed: there is one a day. */
@OrvaneViewReg(UIConstEnum.FiveQianChou_Tips, LayerType.tipsLayer)
export class FiveQianChouTipsView extends component<typeof FiveQianChou.FiveQianChouTipsView>(
  'FiveQianChou',
  'FiveQianChouTipsView',
) {
  declare base: ViewFguiBase;
  #claim!: Claim;

  /** Another day has other results at the same places. */
  static checkOpen(claim: Claim): boolean {
    return drawEvent(claim.actId).isOn && String(resultFor(claim)) === String(claim.gidArr);
  }

  override onConstruct(): void {
    this.btn_close.onClick(() => this.base.closeView());
    this.btn_sure.onClick(() => {
      const { jmtype, pos, tianshu = 0, actId } = this.#claim;
      if (jmtype === PAST_DAY) FiveQianChouCtrl.gInst().CG10231(tianshu, pos);
      else drawEvent(actId).claim(pos);
      this.base.closeView();
    });
  }

  open(claim: Claim): void {
    this.#claim = claim;
    const { screens } = drawEvent(claim.actId);
    this.com_card.setData({ ids: claim.gidArr, screen: screens.result });
  }
}

/** What stands at the claim's place now, unless the player has claimed already. */
function resultFor({ jmtype, pos, tianshu, actId }: Claim): readonly number[] | undefined {
  const { vo } = drawEvent(actId);
  const today = { saveRewardInfo: vo.getCurBaoCunCardList(actId), rewardIndex: vo.getClaimedIndex(actId) };
  const past = FiveQianChouVo.gInst()
    .getLishiList()
    .find(({ day }) => day === tianshu);
  const day = jmtype === PAST_DAY ? past : today;
  return day?.rewardIndex ? undefined : day?.saveRewardInfo[pos - 1]?.gid;
}
