/*
 * A monster with its health bar, from init() to its return to the pool. takeDamage() lowers the
 * health, shows a number and at zero calls die(), which plays the death and then recycles the
 * monster. The marks for dead and recycled guard this path, so that later blows change nothing;
 * init() clears them for the next life.
 */
import { MathUtils } from '@/core/utils/MathUtils';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import type { ModelWarSubtractHp } from './ModelWarSubtractHp';
import type * as Modelwar from './Modelwar.pkg';
import { ModelwarDamageNumPool } from './ModelwarDamageNumPool';
import { ModelwarMonsterPool } from './ModelwarMonsterPool';
import { ModelwarVo } from './ModelwarVo';
import { monsterHealth } from './strength';

/**
 * Holds the place of the health until init() asks for the real one, and again once the monster has
 * left.
 */
const NO_HEALTH_YET = 5000;
const SIZE = 1;
/** The table of models has their heights as battles draw them. */
const SIZE_IN_BATTLES = 0.6;
const ABOVE_HEAD = 24;
/** Where the number of a blow appears, counted from the bar: before the hero's blade, and never twice at one place. */
const NUMBER = { aside: 60, above: 50, spread: 25 };

/** Waits for the hero, defends itself in vain, and falls. */
export class ModelwarMonster extends component<typeof Modelwar.ModelwarMonster>(
  'Modelwar',
  'ModelwarMonster',
) {
  maxHp = NO_HEALTH_YET;
  currentHp = NO_HEALTH_YET;
  #isDead = false;
  #isAttacking = false;
  #isRecycled = false;
  #damageLabel: ModelWarSubtractHp | null = null;

  get isAlive(): boolean {
    return !this.#isDead && !this.#isRecycled;
  }

  init(id: number): void {
    this.#isRecycled = false;
    this.#isDead = false;
    this.#isAttacking = false;
    this.Monester.setData({ id, scaleX: SIZE, scaleY: SIZE });
    // The height is scaled from battle size to the size here: 120 in the table becomes 200, and
    // the bar goes to -224. A model without a row counts as 0 high, with the bar at -24.
    const height = (Config.model_006[id]?.mxgd ?? 0) * (SIZE / SIZE_IN_BATTLES);
    this.bar_hp.y = -height - ABOVE_HEAD;
    this.maxHp = monsterHealth();
    this.currentHp = this.maxHp;
    this.bar_hp.max = this.maxHp;
    this.bar_hp.value = this.maxHp;
    this.bar_hp.getController('showCtrl')?.select('health');
    this.playIdle();
  }

  takeDamage(amount: number): void {
    if (!this.isAlive) return;
    // Stopping at 0 makes the test for exactly 0 work: 30 health and a blow of 50 leave 0, while
    // the number still says 50.
    this.currentHp = Math.max(0, this.currentHp - amount);
    this.bar_hp.value = this.currentHp;
    // Comes before die(), because a monster without a death animation is recycled at once, and
    // #leave() then takes the number along.
    this.#showDamage(amount);
    if (this.currentHp === 0) this.die(true);
  }

  die(isDead: boolean): void {
    // Death plays once in a life, as asking for the present state does nothing.
    if (isDead === this.#isDead) return;
    this.#isDead = isDead;
    this.playDeath();
  }

  /** It harms nobody. */
  playAttack(done?: () => void): void {
    // A call during an attack, or after death, is dropped, and its done is never called.
    if (this.#isAttacking || !this.isAlive) return;
    this.#isAttacking = true;
    this.#playOnce('Attack', () => {
      this.#isAttacking = false;
      this.playIdle();
      done?.();
    });
  }

  playIdle(): void {
    this.Monester.play('Idle');
  }

  playHit(): void {
    this.Monester.play('Hit', false);
  }

  playDeath(): void {
    this.#playOnce('Death', () => this.recycle());
  }

  recycle(): void {
    if (this.#isRecycled) return;
    this.#leave();
    ModelwarMonsterPool.instance.recycle(this);
  }

  /** For good: it doesn't return to the pool. */
  destroyMonster(): void {
    this.#leave();
    this.dispose();
  }

  /** What it can't do is over at once. */
  #playOnce(animation: string, done: () => void): void {
    // There is one callback at a time. A death in the middle of an attack replaces that of the
    // attack, whose done then isn't called; init() clears the attack mark.
    this.Monester.spineCompleteCb = done;
    if (this.Monester.skeleton.data?.findAnimation(animation)) this.Monester.play(animation, false);
    else done();
  }

  #showDamage(amount: number): void {
    this.#damageLabel?.recycle();
    const number = ModelwarDamageNumPool.instance.get();
    const { aside, above, spread } = NUMBER;
    const middle = this.bar_hp.x + this.bar_hp.width / 2;
    // The bar's middle is at 0, so the number stands around -60 when curDir is 1 and around 60
    // when it is -1, up to 25 off on both axes. It is placed before show(), which rises from the
    // present y.
    number.setPosition(
      middle - aside * ModelwarVo.gInst().curDir + MathUtils.random(spread, -spread),
      this.bar_hp.y - above + MathUtils.random(spread, -spread),
    );
    this.#damageLabel = this.addChild(number);
    number.show(amount);
  }

  #leave(): void {
    this.#isRecycled = true;
    this.#damageLabel?.recycle();
    this.#damageLabel = null;
    this.maxHp = NO_HEALTH_YET;
    this.currentHp = NO_HEALTH_YET;
    // Dropped so that no animation of this life can call back into the next.
    this.Monester.spineCompleteCb = null;
    this.Monester.removeModel();
  }
}
