/*
 * Keeps the hero's level, look and pose, and moves him within the map's bounds. The row of his
 * level gives his speed, size, model and both boxes, so a new level changes them together. `begin`
 * has to come before the rest, because it picks the look and sets level 1. `isBusy` is set from
 * outside when a fight starts: the pose wanted meanwhile is remembered, and `goOn` plays it.
 */
import { component } from '@/layer/layout/component';
import { stopTweens, tween } from '@/layer/tween/tween';
import { within } from '@/layer/within';
import type { Point } from '@/mainline/Modelwar/maps/TileMap';
import { Config, type Row } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import type { Box } from '../boxes';
import type * as Faxiang from '../Faxiang.pkg';
import { FaxiangGameCtrl } from '../FaxiangGameCtrl';
import { modelHeight } from './modelHeight';

const GROWTH = 141;
const ABOVE_HEAD = 40;
const BELOW_BOX = 50;
const ACROSS = [50, 2000] as const;
const DOWN = [50, 2800] as const;
/** Who pulls less doesn't mean to walk. */
const LEAST_PULL = 0.1;

/** Walks over the map, grows with what he finds, and fights. */
export class FaxiangModelwarRole extends component<typeof Faxiang.FaxiangModelwarRole>(
  'Faxiang',
  'FaxiangModelwarRole',
) {
  level = 0;
  /** He strikes, or has fallen. */
  isBusy = false;
  /**
   * Chosen once a round and kept as he grows: the place of his model in the list of each level.
   */
  #look = 0;
  /** As the finger wants him, once nothing else keeps him busy. */
  #pose = 'Idle';
  #scale = 1;

  get #row(): Row<'slsx_618'> {
    return rowIn(Config.slsx_618, this.level);
  }

  /** What meets monsters. */
  get peng(): Box {
    const { fw1 } = this.#row;
    return { x: this.x, y: this.y + BELOW_BOX, width: fw1, height: fw1 };
  }

  /** In one of his looks, as he begins. */
  begin(): void {
    this.isBusy = false;
    this.#pose = 'Idle';
    // No real level: it makes `update(1, 0)` see a change and so load the model, even if the last
    // round ended at level 1.
    this.level = 0;
    this.#look = FaxiangGameCtrl.gInst().getRandomInt(rowIn(Config.slsx_618, 1).zj.length) - 1;
    this.update(1, 0);
  }

  update(level: number, experience: number): void {
    // Before the bar, whose maximum comes from the row of the new level.
    if (level !== this.level) this.#grow(level);
    // Where the row asks for no experience, the maximum is what he has, and the bar is full.
    this.posGro.bar.max = this.#row.jy || experience;
    this.posGro.bar.value = experience;
    this.posGro.lvlb.text = level;
  }

  walk({ x, y }: Point): void {
    const pull = Math.hypot(x, y);
    if (pull <= LEAST_PULL) return;
    // Dividing by the pull makes the pace the same however far the stick is pulled: with move1 at
    // 400 and a pull of (0.5, 0), speed is 8 and the step 4.
    const speed = this.#row.move1 / 100 / pull;
    this.setPosition(within(this.x + x * speed, ACROSS), within(this.y + y * speed, DOWN));
    // Turned by the sign of the scale, so the size of the level is kept.
    this.hero.scaleX = x > 0 ? -this.#scale : this.#scale;
  }

  playRun(): void {
    this.#stand('Move');
  }

  playIdle(): void {
    this.#stand('Idle');
  }

  /** The fight is won. */
  goOn(): void {
    this.isBusy = false;
    this.#stand(this.#pose);
  }

  playDeath(): void {
    this.hero.play('Death', false);
  }

  /** Is thrown back and stays there. */
  fall({ x, y }: Point, done: () => void): void {
    // The given way points towards the monster, so taking it off throws him back; `within` keeps
    // him on the map.
    const to = { x: within(this.x - x, ACROSS), y: within(this.y + BELOW_BOX - y, DOWN) };
    this.playDeath();
    tween<FaxiangModelwarRole>(this).to(to, 1, 'sineOut').onComplete(done);
  }

  leave(): void {
    stopTweens(this);
    this.hero.removeModel();
    this.spineComp.clearSpineEff();
  }

  #stand(pose: string): void {
    this.#pose = pose;
    if (!this.isBusy) this.hero.play(pose);
  }

  #grow(level: number): void {
    this.level = level;
    const { zj, mx, sq } = this.#row;
    const [, model = 0] = zj[this.#look] ?? [];
    this.#scale = mx / 100;
    // Starts in the current pose, so growing in the middle of a run doesn't stop the running.
    this.hero.setModel({ id: model, animation: this.#pose });
    this.hero.setScale(this.#scale, this.#scale);
    // Has to precede the bar's place below, which is reckoned from the new height.
    this.setSize(...sq);
    // Level 1 is the beginning and not a growth.
    if (level > 1) this.spineComp.setUIEff(GROWTH, false);
    // With a height of 150 and a model 200 high at scale 0.5, the bar goes to 150 - 100 - 40 = 10.
    this.posGro.y = this.height - modelHeight(model) * this.#scale - ABOVE_HEAD;
  }
}
