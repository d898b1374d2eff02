/*
 * Shows a portrait in its frame, with a level if there is one, and opens the owner's card when the
 * frame is tapped. `setData` and `setData2` turn item ids into pictures and meet in `#show`; they
 * differ in what an unknown portrait becomes, the default one or nobody. `setIcon` takes pictures
 * directly and also does the drawing for `#show`, which adds owner and level.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { maskWith } from '@/layer/pictures/masks';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as Common from '../Common.pkg';
import { getConstCfg } from '../common/settings';

/** Constants that name the portrait and the frame of those who have none. */
const DEFAULT_HEAD = 100003;
const DEFAULT_FRAME = 100002;
const NOBODY = 0;

/** Whose card a tap opens. */
export interface HeadOwner {
  readonly playerId: number;
  readonly zoneId: number | string;
}

/** A player's portrait in its frame, with the level. */
export class HeadCom extends component<typeof Common.HeadCom>('Common', 'HeadCom') {
  clickData: HeadOwner | null = null;

  override onConstruct(): void {
    maskWith(this.headImg, this.hole);
  }

  /** Portrait and frame are items of the table of settings. */
  setData(headId: number, frameId: number, level?: number, clickData?: HeadOwner | null): void {
    // An unknown id is only logged; the default picture is drawn all the same.
    if (!pictureOf(headId)) console.log('头像数据找不到', headId);
    if (!pictureOf(frameId)) console.log('头像框数据找不到', frameId);
    this.#show(pictureOf(headId) ?? defaultPicture(DEFAULT_HEAD), frameId, level, clickData);
  }

  /** For places that may be empty. */
  setData2(
    headId?: number | null,
    frameId?: number | null,
    level?: number,
    clickData?: HeadOwner | null,
  ): void {
    const head = pictureOf(headId);
    if (head === undefined) this.setIcon(NOBODY);
    else this.#show(head, frameId, level, clickData);
  }

  /** Pictures by their names; 0 shows nobody. */
  setIcon(head: string | number, frame = defaultPicture(DEFAULT_FRAME)): void {
    // The component may have shown a player before, so showing nobody also drops the old owner and
    // the tap.
    if (head === NOBODY) this.#answerTo(null);
    this.stateCtrl.selectedIndex = 1;
    CommonManager.setHeadIcon(this.headImg, head);
    CommonManager.setHeadFrame(this.frameImg, frame);
  }

  #show(
    head: string | number,
    frameId: number | null | undefined,
    level?: number,
    clickData: HeadOwner | null = null,
  ): void {
    // The owner is set first because `setIcon` has to be able to drop it again when the portrait
    // is 0.
    this.#answerTo(clickData);
    // An unknown frame is undefined here, which makes `setIcon` use its default frame.
    this.setIcon(head, pictureOf(frameId));
    // This must follow `setIcon`, which always selects page 1. A level of 0 stays on that page,
    // like a missing one.
    this.stateCtrl.selectedIndex = level ? 0 : 1;
    this.levelLb.text = level;
  }

  #answerTo(owner: HeadOwner | null): void {
    this.clickData = owner;
    if (owner) this.frameImg.on(UIEvent.CLICK, this.#openCard, this);
    else this.frameImg.off(UIEvent.CLICK, this.#openCard, this);
  }

  #openCard(event: UIEvent): void {
    event.stop();
    if (this.clickData) RoleCtrl.gInst().CS_191(this.clickData.playerId, Number(this.clickData.zoneId));
  }
}

function pictureOf(id: number | null | undefined): string | number | undefined {
  return id ? Config.shezhi_210?.[id]?.resource[1] : undefined;
}

function defaultPicture(constant: number): string | number {
  // The setting's number is itself an item id and is looked up like any other; if either step
  // finds nothing, 0 remains.
  return pictureOf(getConstCfg(constant)?.num) ?? NOBODY;
}
