/*
 * Offers a leader the positions that he may give to a member, and the member's removal, in a popup
 * beside the member's row. `setData` has to run before `showBy`, because it fills the list and
 * sets the height by which the popup is placed. A choice becomes a request, in grave cases after a
 * question.
 */
import { Handler } from '@/core/utils/Handler';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIRoot } from '@/layer/stage/UIRoot';
import { Popups } from '@/layer/touch/Popups';
import type { UIObject } from '@/layer/tree/UIObject';
import type { UIButton } from '@/layer/widgets/UIButton';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as Common from './Common.pkg';
import { ZongZuBaseCtrl } from './ZongZuBaseCtrl';
import { ZongZuConst } from './ZongZuConst';

/**
 * Shares the number space of the jobs as a key of the tables below, but is never sent: `#choose`
 * turns it into a request of its own.
 */
const REMOVE = -1;

/** By the job that they give. */
const TEXTS: Readonly<Record<number, string>> = {
  [ZongZuConst.zuzhang]: '转让族长',
  [ZongZuConst.fu_zuzhang]: '任命副族长',
  [ZongZuConst.zhanglao]: '任命长老',
  [ZongZuConst.memb]: '撤销职位',
  [REMOVE]: '请离宗族',
};

/** What nobody should do by mistake. */
const QUESTIONS: Readonly<Record<number, string>> = {
  [ZongZuConst.zuzhang]: '确认转让族长之位？',
  [REMOVE]: '确认将该成员请离宗族？',
};

/** What a leader may give and take, by his own position. */
const RIGHTS: Readonly<Record<number, readonly ZongZuConst[]>> = {
  [ZongZuConst.zuzhang]: [
    ZongZuConst.zuzhang,
    ZongZuConst.fu_zuzhang,
    ZongZuConst.zhanglao,
    ZongZuConst.memb,
  ],
  [ZongZuConst.fu_zuzhang]: [ZongZuConst.zhanglao, ZongZuConst.memb],
};

/** What the leaders of a guild can do with a member. */
export class ComMenu extends component<typeof Common.ComMenu>('Common', 'ComMenu') {
  #target = 0;
  #entries: readonly number[] = [];

  override onConstruct(): void {
    this.list.on(UIEvent.CLICK_ITEM, this.#choose, this);
  }

  setData(job: number, targetJob: number, target: number): void {
    this.#target = target;
    // The position that the member already has is left out: a `fu_zuzhang` facing a `memb` gets
    // `zhanglao` and the removal.
    this.#entries = [...(RIGHTS[job] ?? []).filter((right) => right !== targetJob), REMOVE];
    this.list.show(this.#entries, (button, entry) => {
      button.title = TEXTS[entry] ?? '';
    });
    // Read after the rows are filled; twice `list.y` adds the margin above and below.
    this.height = this.list.scroll.contentLength + this.list.y * 2;
  }

  /** Below it, or above where there is no room: never under the finger. */
  showBy(object: UIObject): void {
    // Centres the menu on the row: 256 wide on a row of 600, it starts at 172.
    const x = (object.width - this.width) / 2;
    const foot = object.toRoot({ x, y: object.height + this.height }).y;
    const fits = foot <= UIRoot.gInst().view.height;
    Popups.gInst().show(this, { x, y: fits ? object.height : -this.height }, object);
  }

  hide(): void {
    Popups.gInst().hide(this);
  }

  #choose(button: UIButton): void {
    const entry = this.#entries[this.list.indexOf(button)] ?? REMOVE;
    // Kept for `act`, which may run long after the click, when `setData` may have given the menu
    // another target.
    const target = this.#target;
    const act = () => {
      if (entry === REMOVE) ZongZuBaseCtrl.gInst().CS_30037(target);
      else ZongZuBaseCtrl.gInst().CS_30039(target, entry);
    };
    const text = QUESTIONS[entry];
    if (text) CommonUtils.openComAlert({ text, onOK: Handler.create(null, act) });
    else act();
    this.hide();
  }
}
