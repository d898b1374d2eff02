import { UIObject } from './UIObject';

/** No container: its members are ordinary children of its parent that move, show and fade with it. */
export class UIGroup extends UIObject {
  get members(): UIObject[] {
    return this._parent?.children.filter((child) => child.group === this) ?? [];
  }

  override setPosition(x: number, y: number): void {
    const byX = x - this.x;
    const byY = y - this.y;
    super.setPosition(x, y);
    for (const member of this.members) member.setPosition(member.x + byX, member.y + byY);
  }

  override _updateShown(): void {
    super._updateShown();
    for (const member of this.members) member._updateShown();
  }

  /** Takes the box around its members. */
  _fit(): void {
    const { members } = this;
    if (!members.length) return;
    const left = Math.min(...members.map((member) => member.x));
    const top = Math.min(...members.map((member) => member.y));
    super.setPosition(left, top);
    this.setSize(
      Math.max(...members.map((member) => member.x + member.width)) - left,
      Math.max(...members.map((member) => member.y + member.height)) - top,
    );
  }
}
