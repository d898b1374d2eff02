import { LoginParams } from '@/core/start/LoginParams';
import { Singleton } from '@/layer/run';
import type { UIComponent } from '@/layer/tree/UIComponent';
import { tween } from '@/layer/tween/tween';
import { Config } from '@/tables/Config';
import { getConstNum } from '@/ui/widgets/common/settings';
import type { PosData } from '@/ui/widgets/frames/PosData';
import { FightFloatNode } from './FightFloatNode';
import { FLOAT_FONTS, FloatFont } from './NFightFloatConst';

const STACKING_STEP = 103007;
const ASIDE = 5;
const LAST_CLIENT = 1_000_000;

/** Lets numbers and words float over the units of a battle, those of one unit above each other. */
export class FightFloatMgr extends Singleton {
  #clientIndex = 0;
  #idle: FightFloatNode[] = [];
  /** What floats over each unit, the oldest first. */
  #floating = new Map<number, readonly FightFloatNode[]>();

  /** The number under which the texts of a unit go together. */
  newClient(): number {
    this.#clientIndex = (this.#clientIndex % LAST_CLIENT) + 1;
    return this.#clientIndex;
  }

  /** Shows a text of one of the kinds of `EAttrType` at a point of the layer. */
  showFloatByFrame(
    layer: UIComponent | undefined,
    client: number,
    { x, y }: PosData,
    kind: number,
    value?: number,
  ): void {
    if (!layer) return;
    const float = this.#idle.pop() ?? FightFloatNode.createInstance();
    if (!write(float, kind, value)) {
      this.#idle.push(float);
      return;
    }
    float.setSpecialPos(x, y);
    const step = getConstNum(STACKING_STEP);
    const others = this.#floating.get(client) ?? [];
    for (const other of others) {
      other.setPosition(other.x + ASIDE, other.y - step);
      other.fixSpecialPos(x, y);
    }
    this.#floating.set(client, [...others, float]);
    layer.addChild(float);
    fly(float, () => this.#finish(client, float));
  }

  #finish(client: number, ended: FightFloatNode): void {
    const others = (this.#floating.get(client) ?? []).filter((float) => float !== ended);
    if (others.length) this.#floating.set(client, others);
    else this.#floating.delete(client);
    ended.removeFromParent();
    this.#idle.push(ended);
  }
}

/** Says whether there is anything to show. */
function write(float: FightFloatNode, kind: number, value?: number): boolean {
  const row = Config.zdpz_009?.[kind];
  const font = row?.pz ? FloatFont.Damage : FLOAT_FONTS[kind];
  if (row?.mm && font && value) float.initBlend(row.mm, font, value, row.wb);
  else if (row?.mm) float.initWord(row.mm, row.wb);
  else if (font && value !== undefined) float.initNum(font, value);
  else return false;
  return true;
}

/** It jumps up, stays a while and rises as it fades. */
function fly({ item }: FightFloatNode, done: () => void): void {
  const { globalSpeed } = LoginParams.gInst();
  Object.assign(item, { scaleX: 2, scaleY: 2, alpha: 0, y: 0 });
  tween(item)
    .to({ alpha: 1, scaleX: 0.7, scaleY: 0.7, y: -5 }, 0.1 / globalSpeed)
    .to({ scaleX: 1, scaleY: 1 }, 0.08 / globalSpeed)
    .wait(1 / globalSpeed)
    .to({ alpha: 0, y: -30 }, 0.3 / globalSpeed)
    .onComplete(done);
}
