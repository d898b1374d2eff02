import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { Popups } from '@/layer/touch/Popups';
import type { UIObject } from '@/layer/tree/UIObject';
import type { UIButton } from '@/layer/widgets/UIButton';
import type * as Common from './Common.pkg';
import { ZongZuBaseCtrl } from './ZongZuBaseCtrl';
import { ZongZuConst } from './ZongZuConst';

const REMOVE = -1;

/** By the job that they give. */
const TEXTS: Readonly<Record<number, string>> = {
  [ZongZuConst.zuzhang]: '转让族长',
  [ZongZuConst.fu_zuzhang]: '任命副族长',
  [ZongZuConst.zhanglao]: '任命长老',
  [ZongZuConst.memb]: '撤销职位',
  [REMOVE]: '请离宗族',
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
    this.#entries = [...(RIGHTS[job] ?? []).filter((right) => right !== targetJob), REMOVE];
    this.list.show(this.#entries, (button, entry) => {
      button.title = TEXTS[entry] ?? '';
    });
    this.height = this.list.scroll.contentLength + this.list.y * 2;
  }

  showBy(object: UIObject): void {
    const { width, height } = object;
    Popups.gInst().show(this, object.toRoot({ x: (width - this.width) / 2, y: height }));
  }

  hide(): void {
    Popups.gInst().hide(this);
  }

  #choose(button: UIButton): void {
    const entry = this.#entries[this.list.indexOf(button)];
    if (entry === REMOVE) ZongZuBaseCtrl.gInst().CS_30037(this.#target);
    else if (entry !== undefined) ZongZuBaseCtrl.gInst().CS_30039(this.#target, entry);
    this.hide();
  }
}
