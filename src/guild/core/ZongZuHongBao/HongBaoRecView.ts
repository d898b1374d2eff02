/*
 * Lists the packets that are not used up, with the number that the player has grabbed today.
 * Opening draws what the controller already knows and then asks the server; each update event
 * draws everything again from the controller. The view keeps no packets of its own, and closing
 * clears the figure on the stage.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { showScenery } from '@/ui/widgets/frames/showScenery';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { Constant } from './constants';
import { isUsedUp } from './isUsedUp';
import type * as ZongZuHongBao from './ZongZuHongBao.pkg';
import { ZongZuHongBaoCtrl } from './ZongZuHongBaoCtrl';

const RULES = 1204;

/** The packets of the guild that still have something in them. */
@OrvaneViewReg(UIConstEnum.zongzu_hongbao_rec)
export class HongBaoRecView extends component<typeof ZongZuHongBao.HongBaoRecView>(
  'ZongZuHongBao',
  'HongBaoRecView',
) {
  override onConstruct(): void {
    this.helpBtn.onClick(() => RuleView.showRule(RULES));
  }

  open(): void {
    showScenery(this, UIConstEnum.zongzu_hongbao);
    this.#draw();
    ZongZuHongBaoCtrl.gInst().CS_30131();
  }

  close(): void {
    this.spineComp.clearData();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.zongzu_hongbao_update, this.#draw, this);
  }

  /** The newest first, those that the player has grabbed last. */
  #draw(): void {
    const packets = ZongZuHongBaoCtrl.gInst();
    // The sort below subtracts these values, so false and true become 0 and 1.
    const isGrabbed = ({ id }: { readonly id: number }) => Number(packets.getPackIsRec(id));
    const open = [...packets.recData.values()].filter((packet) => !isUsedUp(packet)).reverse();
    // Sorting is stable, so the reversed order survives within both groups: of packets 1, 2 and 3
    // with 2 grabbed, the list shows 3, 1, 2. The filter has made a new array, so the controller's
    // data keeps its order.
    open.sort((a, b) => isGrabbed(a) - isGrabbed(b));
    this.list.show(open, (row, packet) => row.setData(packet));
    this.emptyTip.visible = !open.length;
    const most = CommonUtils.getConstNum(Constant.GrabsADay);
    this.countLb.title = `今日领取红包次数：${packets.getRecPackCount()}/${most}`;
  }
}
