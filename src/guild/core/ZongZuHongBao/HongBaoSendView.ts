/*
 * Lists the kinds of packets that the player holds, beside the number that he can store. As in
 * HongBaoRecView, opening draws the known data before it asks for news, and the controller stays
 * the only source. It also listens for the send event, since a packet handed out shortens the
 * list.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { showScenery } from '@/ui/widgets/frames/showScenery';
import { RuleView } from '@/ui/widgets/help/RuleView';
import type * as ZongZuHongBao from './ZongZuHongBao.pkg';
import { ZongZuHongBaoCtrl } from './ZongZuHongBaoCtrl';

const PORTRAIT = 304030;
const RULES = 1203;
const MOST_STORED = 106102;

/** The packets that the player can hand out. */
@OrvaneViewReg(UIConstEnum.zongzu_hongbao_send)
export class HongBaoSendView extends component<typeof ZongZuHongBao.HongBaoSendView>(
  'ZongZuHongBao',
  'HongBaoSendView',
) {
  override onConstruct(): void {
    this.helpBtn.onClick(() => RuleView.showRule(RULES));
  }

  open(): void {
    // Only the background is passed on, so the figure is left to this view, which sets its own
    // portrait next.
    showScenery({ bg: this.bg }, UIConstEnum.zongzu_hongbao);
    this.spineComp.setData({ id: PORTRAIT });
    this.#draw();
    ZongZuHongBaoCtrl.gInst().CS_30131();
  }

  close(): void {
    this.spineComp.clearData();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.zongzu_hongbao_update, this.#draw, this);
    GameWorld.control.register(on, MsgType.zongzu_hongbao_send, this.#draw, this);
  }

  #draw(): void {
    const owned = ZongZuHongBaoCtrl.gInst().getCurPackData();
    // The entries are kinds and not ids of packets, so a kind that is owned twice appears in two
    // rows.
    this.list.show(owned, (row, configId) => row.setData(configId));
    this.emptyTip.visible = !owned.length;
    this.countLb.title = `红包储量:${owned.length}/${CommonUtils.getConstNum(MOST_STORED)}`;
  }
}
