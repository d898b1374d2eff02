import type { PointData } from 'pixi.js';
import { component } from '@/layer/layout/component';
import { DESIGN } from '@/layer/stage/UIRoot';
import type { UIObject } from '@/layer/tree/UIObject';
import { stopTweens, tween } from '@/layer/tween/tween';
import { Config } from '@/tables/Config';
import type * as Common from '../Common.pkg';

/** A tap on a term: which one, and where its text stands in the world. */
export interface TermTap {
  readonly id: number;
  readonly pos: PointData;
}

const ABOVE_TEXT = 100;
const POP_IN_SECONDS = 0.2;
const FRAME_HEIGHT = 56;

/** The one pop-up that explains terms. */
export class SuperRichText extends component<typeof Common.SuperRichText>('Common', 'SuperRichText') {
  updateView({ id, pos }: TermTap): void {
    this.contentLb.text = Config.skillclj_625[id]?.wb ?? `没有这个id=>${id}`;
    this.setSize(this.width, this.contentLb.height + FRAME_HEIGHT);
    this.node.worldPosition = { x: DESIGN.width / 2, y: pos.y + ABOVE_TEXT };
    // A long text may begin above the screen.
    this.y = Math.max(this.y, this.height);
    stopTweens(this);
    this.setScale(0, 0);
    tween<UIObject>(this).to({ scaleX: 1, scaleY: 1 }, POP_IN_SECONDS);
  }
}
