/*
 * Makes a seat's card draggable and turns a drop on another seat into a swap. The held seat and
 * the aimed one live in XianMoZhiZhanVo's drag data, shared by all seats: lifting sets the first,
 * moving updates the second, dropping reads both and resets them to 0. The swap shows at once on
 * both cards, and then the server is told.
 */
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type { GodDemonTeamMember } from './XianMoZhiZhan.messages';
import type * as XianMoZhiZhan from './XianMoZhiZhan.pkg';
import { XianMoZhiZhanCtrl } from './XianMoZhiZhanCtrl';
import { XianMoZhiZhanVo } from './XianMoZhiZhanVo';

/** Where the pop-up's paper lies on the page whose places the seats are found by. */
const PAPER = { x: 24, y: 120 };
const ABOVE_OTHERS = 10;

/** A seat of the team. The captain drags its card to another one, and both change places. */
export class ComXianMoZhiZhanItem1 extends component<typeof XianMoZhiZhan.ComXianMoZhiZhanItem1>(
  'XianMoZhiZhan',
  'ComXianMoZhiZhanItem1',
) {
  isMeduizhang = false;
  playerInfo: GodDemonTeamMember | undefined;
  index = 0;
  seatId = 0;
  /** Whom it shows; 0 for nobody. */
  heroUuid = 0;
  /**
   * The card's resting place, taken at construction before a drag can move it; each drop puts the
   * card back there.
   */
  readonly dragPos = { x: 0, y: 0 };

  override onConstruct(): void {
    const { x, y } = this.dragRect;
    Object.assign(this.dragPos, { x, y });
    this.dragRect.on(UIEvent.DRAG_START, this.#lift, this);
    this.dragRect.on(UIEvent.DRAG_MOVE, this.#aim, this);
    this.dragRect.on(UIEvent.DRAG_END, this.#drop, this);
  }

  setData(member: GodDemonTeamMember | undefined, isSeenByCaptain: boolean, seat: number): void {
    this.isMeduizhang = isSeenByCaptain;
    this.seatId = this.index = seat;
    this.dragRect.draggable = isSeenByCaptain;
    this.#show(member);
  }

  /** Somebody else sits here for now. */
  setHeroInfo(member: GodDemonTeamMember | undefined): void {
    this.dragRect.draggable = true;
    this.sortingOrder = this.seatId;
    this.#show(member);
  }

  #show(member: GodDemonTeamMember | undefined): void {
    // Kept because a swap hands this member on to the other seat.
    this.playerInfo = member;
    this.heroUuid = member?.baseStruct?.rid ?? 0;
    this.dragRect.setData(member, this.isMeduizhang);
  }

  #lift(): void {
    // An aim of 0 finds no seat, so a card dropped before it reached another one changes nothing.
    XianMoZhiZhanVo.gInst().setDragData(this.index, 0);
    this.sortingOrder = ABOVE_OTHERS;
  }

  #aim({ x, y }: UIEvent): void {
    const vo = XianMoZhiZhanVo.gInst();
    const { index, overIndex } = vo.getDragData();
    // Drag points come in root coordinates. A local point of 300, 500 becomes 324, 620 with PAPER
    // added, which falls in seat 2.
    const point = this.parent?.fromRoot({ x, y }) ?? { x, y };
    const seat = vo.getDropIndex({ x: point.x + PAPER.x, y: point.y + PAPER.y });
    // Over its own seat the card keeps its aim.
    if (seat !== index && seat !== overIndex) vo.setDragData(index, seat);
  }

  #drop({ cancelled }: UIEvent): void {
    const vo = XianMoZhiZhanVo.gInst();
    const aim = vo.getSeatById(vo.getDragData().overIndex);
    if (aim && !cancelled) this.#changePlacesWith(aim);
    // The card returns home even after a swap, since members change places and cards do not.
    this.dragRect.setPosition(this.dragPos.x, this.dragPos.y);
    vo.setDragData(0, 0);
    this.sortingOrder = this.seatId;
  }

  #changePlacesWith(other: ComXianMoZhiZhanItem1): void {
    // Equal ids, such as 0 on two empty seats, would swap nothing, so no request is sent.
    if (this.heroUuid === other.heroUuid) return;
    // Held here because the next call overwrites this.playerInfo.
    const { playerInfo } = this;
    this.setHeroInfo(other.playerInfo);
    other.setHeroInfo(playerInfo);
    XianMoZhiZhanCtrl.gInst().CG31607(this.seatId, other.seatId);
  }
}
