import { MsgCenter } from '@/core/events/MsgCenter';
import { MsgType } from '@/core/events/MsgType';

/** A name of `ReddotEnum`, an id of `UIConstEnum`, or what a feature composes of them. */
export type ReddotKey = string | number;

/** What shows a dot: a picture on a button, mostly. */
export interface Badge {
  visible: boolean;
  readonly disposed?: boolean;
}

/** A node of the red-dot tree. A lit one lights all its parents. */
export class ReddotVo {
  value = 0;
  readonly parentVoList: ReddotVo[] = [];
  readonly childrenVoList: ReddotVo[] = [];
  #badges = new Set<Badge>();
  #locked = false;
  /** What a locked node shows once it is unlocked. */
  #pending = 0;

  constructor(readonly key: ReddotKey) {}

  get hasLitChild(): boolean {
    return this.childrenVoList.some((child) => child.value !== 0);
  }

  /** A node with a lit child goes out only by force, and then its children stay as they are. */
  setValue(value: number, force = false): void {
    const keptLit = value === 0 && !force && this.hasLitChild;
    if (keptLit) return;
    if (this.#locked) this.#pending = value;
    else this.#change(value);
  }

  /** A locked node is out, whatever happens meanwhile. */
  setLock(locked: boolean): void {
    if (locked === this.#locked) return;
    if (locked) {
      this.#pending = this.value;
      this.#change(0);
      this.#locked = true;
      return;
    }
    this.#locked = false;
    this.setValue(this.#pending);
  }

  #change(value: number): void {
    if (value === this.value) return;
    this.value = value;
    for (const parent of this.parentVoList) parent.setValue(value === 0 ? 0 : 1);
    this.showOrHideReddot();
    MsgCenter.notify(MsgType.reddot_value_change, { key: this.key, value });
  }

  addDis(badge: Badge): void {
    this.#badges.add(badge);
    this.showOrHideReddot();
  }

  removeDis(badge: Badge): void {
    if (this.#badges.delete(badge)) badge.visible = false;
  }

  showOrHideReddot(): void {
    for (const badge of this.#badges) {
      if (badge.disposed) this.#badges.delete(badge);
      else badge.visible = this.value > 0;
    }
  }
}
