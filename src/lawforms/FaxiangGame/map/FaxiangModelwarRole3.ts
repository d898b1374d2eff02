/*
 * Carries a monster through its life: `init` dresses it for a spirit, `patrol` sends it to and
 * fro, `suffer` halts it when the hero strikes, and `fall` lets it die. It is used again and
 * again, so `init` sets back what the last life changed, and `leave` ends what would run on. What
 * a victory means is left to the callbacks of `fall`.
 */
import { MathUtils } from '@/core/utils/MathUtils';
import { component } from '@/layer/layout/component';
import { Random } from '@/layer/Random';
import { stopTweens, type Tween, tween } from '@/layer/tween/tween';
import type { Point } from '@/mainline/Modelwar/maps/TileMap';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import type { Box } from '../boxes';
import type * as Faxiang from '../Faxiang.pkg';
import type { FightSpiritInfo } from '../FaxiangGame.messages';
import { modelHeight } from './modelHeight';

const [ARRIVAL, BLOW] = [141, 244];
const ABOVE_HEAD = 40;
/** To the right and back, past where it began. */
const PATROL = { way: 200, seconds: 5 };
const PUSH = { way: 100, seconds: 0.3 };
const DEATH_SECONDS = 0.8;

/** Wanders about on the map until the hero comes. */
export class FaxiangModelwarRole3 extends component<typeof Faxiang.FaxiangModelwarRole3>(
  'Faxiang',
  'FaxiangModelwarRole3',
) {
  vo!: FightSpiritInfo;
  isHit = false;
  #patrol: Tween | null = null;

  init(spirit: FightSpiritInfo): void {
    const { mx, zj } = rowIn(Config.slsc_618, spirit.level);
    const model = Random.gInst().pick(zj);
    this.vo = spirit;
    this.isHit = false;
    // The last death faded it to 0.
    this.alpha = 1;
    this.setSize(mx, mx);
    this.monster.setModel({ id: model, animation: 'Move' });
    // The table's number is both box size and percentage: 80 gives a box of 80 and a scale of 0.8.
    this.monster.setScale(mx / 100, mx / 100);
    this.posGro.y = mx - modelHeight(model) * (mx / 100) - ABOVE_HEAD;
    this.posGro.bar.value = this.posGro.bar.max;
    this.posGro.lvlb.text = spirit.level;
    this.effComp.setUIEff(ARRIVAL, false);
  }

  patrol(): void {
    const { way, seconds } = PATROL;
    const look = (direction: number) => () => {
      // The vertical scale holds the size and isn't turned, so it gives the amount for either
      // direction.
      this.monster.scaleX = direction * this.monster.scaleY;
    };
    // 200 right, 400 left and 200 right at an even 40 a second add up to nothing, so the endless
    // patrol doesn't drift.
    this.#patrol = tween<FaxiangModelwarRole3>(this)
      .call(look(-1))
      .by({ x: way }, seconds)
      .call(look(1))
      .by({ x: -2 * way }, 2 * seconds)
      .call(look(-1))
      .by({ x: way }, seconds)
      .forever();
  }

  /** Is hit from there, and stands still. */
  suffer(from: Box): void {
    // From here on the map's `walk` passes it over, so one touch makes one fight.
    this.isHit = true;
    // Otherwise the patrol would go on moving x against the push of `fall`.
    this.#patrol?.stop();
    this.monster.play('Idle');
    // Turns the effect to the opposite direction and keeps it below 360: 200 becomes 380 and then
    // 20.
    this.pengComp.rotation = (MathUtils.getAngle(from, this) + 180) % 360;
    this.pengComp.setUIEff(BLOW, false);
  }

  /** Is pushed away and dies; `beaten` hears of it in between. */
  fall({ x, y }: Point, beaten: () => void, gone: () => void): void {
    this.posGro.bar.value = 0;
    // `beaten` comes after 0.3 seconds, `gone` after 0.3 + 0.8 + 0.3 = 1.4, when nothing is to be
    // seen any more.
    tween<FaxiangModelwarRole3>(this)
      .by({ x: PUSH.way * x, y: PUSH.way * y }, PUSH.seconds)
      .call(() => {
        this.monster.play('Death', false);
        beaten();
      })
      .wait(DEATH_SECONDS)
      .to({ alpha: 0 }, PUSH.seconds)
      .onComplete(gone);
  }

  leave(): void {
    // The patrol has no end of its own.
    stopTweens(this);
    this.monster.removeModel();
    for (const effect of [this.effComp, this.pengComp]) effect.clearSpineEff();
  }
}
