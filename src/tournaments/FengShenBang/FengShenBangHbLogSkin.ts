/*
 * Shows the red packet log, either the records of one round at a time or the player's own packets.
 * The tab and #page together decide what #draw takes from the store. Data is asked for by CS_31125
 * or CS_31127, and the fengshenbang_red_packet event draws again while it is registered.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as FengShenBang from './FengShenBang.pkg';
import { FengShenBangCtrl } from './FengShenBangCtrl';

/** The rounds, in the order of their pages; the match for the third place has none. */
const ROUNDS = [64, 32, 16, 8, 4, 1];

const store = () => FengShenBangCtrl.gInst();

/** Who has drawn what from the packet of each round, and what the player has. */
@OrvaneViewReg(UIConstEnum.fengshenbang_hb_log, LayerType.tipsLayer)
export class FengShenBangHbLogSkin extends component<typeof FengShenBang.FengShenBangHbLogSkin>(
  'FengShenBang',
  'FengShenBangHbLogSkin',
) {
  #page = 0;

  override onConstruct(): void {
    this.tabCtrl.on(UIEvent.STATE_CHANGED, this.#turnTab, this);
    this.leftBtn.onClick(() => this.#turn(-1));
    this.rightBtn.onClick(() => this.#turn(1));
  }

  open(): void {
    // Goes back to the first round before anything is drawn, since #draw reads #page.
    this.#page = 0;
    this.tabCtrl.selectedPage = 'all';
    this.refresh();
  }

  refresh(): void {
    // Draws what the store holds already, so the window is not empty while the request is under
    // way.
    this.#draw();
    if (this.#isOwn) store().CS_31125();
    else store().CS_31127();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.fengshenbang_red_packet, this.#draw, this);
  }

  get #isOwn(): boolean {
    return this.tabCtrl.selectedPage === 'own';
  }

  #turnTab(): void {
    // The other list is not asked for here; refresh does that on opening, when the page is 'all'.
    if (this.#isOwn) store().CS_31125();
    this.#draw();
  }

  #turn(by: 1 | -1): void {
    // Stops at both ends: from page 0 back gives ROUNDS[-1] and from page 5 on gives ROUNDS[6],
    // both undefined.
    if (ROUNDS[this.#page + by] === undefined) return;
    this.#page += by;
    this.#draw();
  }

  #draw(): void {
    const round = ROUNDS[this.#page] ?? 0;
    this.roundLb.text = store().nameData[round];
    const { myRedData, redLogData } = store();
    const records = redLogData.find((log) => log.round === round)?.records ?? [];
    // The player's own packets are not filtered by round, so the arrows change only the round's
    // name on this tab.
    if (this.#isOwn) this.list.show(myRedData, (row, packet) => row.showPacket(packet));
    else this.list.show(records, (row, record) => row.showRecord(record));
    // Has to follow show, as it reads how many rows the list has now.
    this.emptyTip.visible = !this.list.numItems;
  }
}
