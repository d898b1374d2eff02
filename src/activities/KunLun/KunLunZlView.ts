/*
 * Draws the pass from KunLunCtrl and turns taps into requests. onConstruct wires the buttons, and
 * draw then repaints steps, purchases and box together; registerEvent ties that same draw to both
 * event messages. The drawing code keeps no copy of the store's data, so a tap only sends its
 * request and the new state appears with the next draw.
 */
import { panel } from '@/activities/container/panel';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import type { UIText } from '@/layer/text/UIText';
import { Config } from '@/tables/Config';
import { VIP_EXPERIENCE } from '@/tables/GoodsList';
import { rowIn } from '@/tables/rowIn';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import { Constant } from './constants';
import type * as KunLun from './KunLun.pkg';
import { KunLunCtrl, Track } from './KunLunCtrl';
import { KunLunPanel } from './KunLunPanel';

const RULES = 2901;
const OPEN_BOX = 1;
const LUXURY_OPENS_BOTH = '(解锁[color=#D02C00]豪华战令[/color]将直接解锁[color=#D02C00]进阶战令[/color])';

const store = () => KunLunCtrl.gInst();

/** The pass of the Kunlun event: its points bring rewards on three tracks, and beyond them a box. */
@panel(UIConstEnum.kunlun_zl)
export class KunLunZlView extends component<typeof KunLun.KunLunZlView, KunLunPanel>(
  'KunLun',
  'KunLunZlView',
  KunLunPanel,
) {
  override onConstruct(): void {
    this.timePrefix = '';
    this.helpBtn.onClick(() => RuleView.showRule(RULES));
    this.rankBtn.onClick(() => ViewMgr.open(UIConstEnum.kunlun_rank));
    this.getBtn.onClick(() => store().CS_31721());
    this.boxBtn.onClick(openBox);
    // The pass is read from the store at the tap, not while the view is built, so the question
    // concerns the one current at that moment.
    this.jinjieBtn.onClick(() => askToUnlock('进阶战令', store().jinjieZl));
    this.luxuryBtn.onClick(() => askToUnlock('豪华战令', store().luxuryZl));
    for (const icon of [this.loader_vip, this.loader_vip2])
      CommonManager.setItemIconUrl(icon, VIP_EXPERIENCE);
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.kunlun, this.draw, this);
    GameWorld.control.register(on, MsgType.kunlun_jf, this.draw, this);
  }

  override draw(): void {
    this.#drawSteps();
    this.#drawPurchases();
    this.#drawBox();
  }

  #drawSteps(): void {
    const steps = store().passRows;
    const claimed = steps.filter((step) => store().stateOf(step, Track.Free) === ClaimState.Taken).length;
    this.list.show(steps, (row, step) => row.setData(step));
    // With 3 free steps taken the list begins at index 2, the last taken one, so the next step
    // stands right below it. This counts on steps being taken from the top down.
    this.list.beginAt(claimed - 1);
    this.scoreLb.text = store().kljfNum;
    this.getBtn.checkNotice = store().hasClaimable;
  }

  #drawPurchases(): void {
    const { jinjieZl, luxuryZl } = store();
    const hasAdvanced = store().isUnlocked(Track.Advanced);
    const hasLuxury = store().isUnlocked(Track.Luxury);
    // An offer needs a pass above 0 and a track still locked; buying one track hides only its own
    // group, unless the store reports both as unlocked.
    this.jinjieGro.visible = jinjieZl > 0 && !hasAdvanced;
    this.luxuryGro.visible = luxuryZl > 0 && !hasLuxury;
    this.c1.selectedPage = hasAdvanced && hasLuxury ? 'unlocked' : 'locked';
    showProduct(jinjieZl, this.jinjieBtn, this.lab_exp);
    showProduct(luxuryZl, this.luxuryBtn, this.lab_exp2);
  }

  #drawBox(): void {
    const { boxProgress, boxSize, hasPaidTrack } = store();
    this.bar.max = boxSize;
    this.bar.value = boxProgress;
    this.barlb.text = `${boxProgress}/${boxSize}`;
    this.boxBtn.checkNotice = hasPaidTrack && boxProgress >= boxSize;
  }
}

function showProduct(pass: number, button: ComBtn1, gain: UIText): void {
  // Two lookups lead to the price: the pass finds its zl_010 row, and that row's cz finds the
  // product. A missing pass row falls back to key 0, and without a product the button and label
  // keep what they had.
  const product = Config.chongzhi_602[Config.zl_010[pass]?.cz ?? 0];
  if (!product) return;
  button.title = `${product.price}元`;
  gain.text = `+${product.vip[0]?.[2] ?? 0}`;
}

function askToUnlock(name: string, pass: number): void {
  CommonUtils.openComAlert({
    text: `确定直接解锁${name}?\n\n${LUXURY_OPENS_BOTH}`,
    // It may have been paid for while the question stood.
    onOK: Handler.create(null, () => {
      if (!store().actData?.hasOrder.includes(pass)) RoleCtrl.gInst().CS_135(rowIn(Config.zl_010, pass).cz);
    }),
  });
}

/**
 * The order of the checks matters. Without a paid track, or with 30 of 50 points, a tap only
 * previews the reward; with the box full, pending pass rewards must be claimed first, and only
 * then is the request sent with OPEN_BOX.
 */
function openBox(): void {
  const { boxProgress, boxSize, hasPaidTrack, hasClaimable } = store();
  const [reward] = CommonUtils.getConstItems(Constant.Box);
  if (!hasPaidTrack || boxProgress < boxSize) {
    if (reward) CommonUtils.showTips(reward);
  } else if (hasClaimable) ViewMgr.gInst().showTips('请先领完战令奖励！');
  else store().CS_31721(OPEN_BOX);
}
