/*
 * Draws a theme's portraits on two Spine components that lie in the same place. With one id the
 * front component is drawn and stays; with several, a scheduled turn swaps front and back, draws
 * the next id on the one that was hidden and crossfades them. show clears first, so a new theme
 * never runs beside the timer of the last one. Its owner has to call clear on closing, or the
 * turns go on.
 */
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { maskWith } from '@/layer/pictures/masks';
import type { UIDrawing } from '@/layer/pictures/UIDrawing';
import type { ScheduleEntry } from '@/layer/time/Scheduler';
import { stopTweens, tween } from '@/layer/tween/tween';
import { Config, type Row } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';

interface Parts {
  readonly spineComp1: SpineCom;
  readonly spineComp2: SpineCom;
  readonly ellipse: UIDrawing;
}

enum Shown {
  Pet = 1,
  Artefact = 3,
  LawForm = 4,
}

const STAY = 3;
const FADE = 0.8;

/** The portraits of a theme: one that stays, or several that take turns without an end. */
export class Showcase {
  #turns: ScheduleEntry | undefined;
  #place = 0;
  /** The one that is seen, and the one that waits. */
  #front: SpineCom;
  #back: SpineCom;

  constructor(private readonly parts: Parts) {
    this.#front = parts.spineComp1;
    this.#back = parts.spineComp2;
  }

  show(row: Row<'ztzg_246'>): void {
    this.clear();
    const ids = row.show_spine[0] ?? [];
    const [first] = ids;
    if (first === undefined) return;
    const [dx = 0, dy = 0] = row.pianyi;
    // The offset's second number counts upwards, so [0, 130] becomes a posY of -130.
    draw(this.#front, row, first, [dx, -dy]);
    // Only a portrait that stays is masked, because the mask sits on one component and the turns
    // swap the two.
    if (row.cj && ids.length === 1) this.#cutOut();
    if (ids.length > 1) this.#turns = SchedulerManager.gInst().schedule(() => this.#turn(row, ids), STAY);
  }

  clear(): void {
    SchedulerManager.gInst().unschedule(this.#turns);
    this.#place = 0;
    this.parts.ellipse.visible = false;
    for (const portrait of [this.#front, this.#back]) {
      stopTweens(portrait);
      maskWith(portrait, null);
      portrait.clearData();
    }
    // A fade may have been stopped halfway, so both alphas are set anew.
    this.#front.alpha = 1;
    this.#back.alpha = 0;
  }

  #cutOut(): void {
    this.parts.ellipse.visible = true;
    maskWith(this.#front, this.parts.ellipse);
  }

  #turn(row: Row<'ztzg_246'>, ids: readonly number[]): void {
    // Swapping first means that the new portrait is drawn while it can't be seen. With three ids
    // the place runs 0, 1, 2, 0.
    [this.#front, this.#back] = [this.#back, this.#front];
    this.#place = (this.#place + 1) % ids.length;
    draw(this.#front, row, ids[this.#place] ?? 0, [0, 0]);
    tween(this.#front).to({ alpha: 1 }, FADE);
    tween(this.#back).to({ alpha: 0 }, FADE);
  }
}

function draw(
  portrait: SpineCom,
  { type, spine_scale }: Row<'ztzg_246'>,
  id: number,
  [posX, posY]: readonly [number, number],
): void {
  const options = { scaleX: spine_scale / 100, scaleY: spine_scale / 100, posX, posY };
  if (type === Shown.Artefact) portrait.setLiHui({ ...options, id: rowIn(Config.fabao_250, id).fbzy });
  else if (type === Shown.LawForm) {
    const { lihui, effect } = rowIn(Config.fx_618, id);
    portrait.setLiHui({ ...options, id: lihui }, effect);
  } else portrait.setData({ ...options, id });
}
