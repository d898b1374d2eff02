/*
 * Runs one round of the catch game. `begin` clears the field and starts a short countdown, `#play`
 * then starts the clock and the spawner, and `#end` stops everything and reports the score.
 * Meanwhile each update moves the pieces, which are either caught, and change the score or start
 * an effect, or are recycled once they are far enough below. Pieces and rising numbers come from
 * shared pools and have to go back there. Touches steer the catcher apart from all this.
 */
import { Countdown } from '@/core/time/Countdown';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type { ScheduleEntry } from '@/layer/time/Scheduler';
import { tween } from '@/layer/tween/tween';
import { between, type Span } from './between';
import { overlap } from './boxes';
import type { CatchRules } from './CatchRules';
import type * as Faxiang from './Faxiang.pkg';
import type { FaxiangGameDamage } from './FaxiangGameDamage';
import { FaxiangGameDamagePool } from './FaxiangGameDamagePool';
import { FaxiangGameLingqiPool } from './FaxiangGameLingqiPool';
import type { FaxiangModelwarRole2 } from './FaxiangModelwarRole2';
import { PieceKind } from './PieceKind';

const SECONDS_TO_START = 3;
/** Where pieces begin to fall. */
const ACROSS: Span = [0, 620];
/** So far below the catcher they are lost. */
const BELOW = 100;
const RISE = { by: -250, seconds: 0.5 };
const GOOD = '[color=#abff86]加分[/color]';
const BAD = '[color=#ff0000]扣分[/color]';
const DOUBLING = `秒内所有${GOOD}${BAD}翻倍`;
const TURNING = `秒内所有${BAD}将变为${GOOD}`;

const pieces = () => FaxiangGameLingqiPool.gInst();
const numbers = () => FaxiangGameDamagePool.gInst();

/** A round of the catch game: pieces fall, and the catcher follows the finger. Its screen gives the rules. */
export class CatchField extends component<typeof Faxiang.CatchField>('Faxiang', 'CatchField') {
  /** May fall below zero, which nobody sees. */
  score = 0;
  #rules!: CatchRules;
  #onEnd: (score: number) => void = () => {};
  /**
   * Special pieces still planned, each with the seconds left at which it falls.
   */
  #specials: readonly { readonly kind: PieceKind; readonly left: number }[] = [];
  #spawner: ScheduleEntry | undefined;
  /**
   * The touch that steers and where it was last seen; null while none does.
   */
  #finger: { readonly id: number; x: number } | null = null;
  readonly #start = new Countdown(
    (seconds) => {
      this.timeCdLb.text = seconds;
    },
    () => this.#play(),
  );
  readonly #clock = new Countdown(
    (seconds) => this.#tick(seconds),
    () => this.#end(),
  );

  override onConstruct(): void {
    const legend = [this.pao1, this.pao2, this.pao3, this.pao4];
    for (const [index, piece] of legend.entries()) piece.show(index + 1);
    this.turning.unit = ' 秒';
    for (const effect of [this.doubling, this.turning]) effect.onOver = () => this.#dim();
    this.on(UIEvent.TOUCH_BEGIN, this.#grip, this);
    this.on(UIEvent.TOUCH_MOVE, this.#steer, this);
    this.on(UIEvent.TOUCH_END, this.#release, this);
    // Touches on the mask end there and don't grip the catcher.
    this.maskBg.on(UIEvent.TOUCH_BEGIN, (event: UIEvent) => event.stop());
  }

  /** Counts down and plays; `onEnd` hears the score when the time is up. */
  begin(rules: CatchRules, onEnd: (score: number) => void): void {
    this.stop();
    // Has to come before `#tick` below, which would drop a piece left over from the last round if
    // its second matched.
    this.#specials = [];
    this.#rules = rules;
    this.#onEnd = onEnd;
    this.#show(0);
    this.#tick(rules.seconds);
    this.role.setModel(rules.catcher);
    this.c1.selectedPage = 'counting';
    this.#start.start(SECONDS_TO_START);
  }

  /** Ends all that runs and falls. */
  stop(): void {
    SchedulerManager.gInst().unschedule(this.#spawner);
    for (const running of [this.#start, this.#clock, this.doubling, this.turning]) running.stop();
    this.role.removeModel();
    // Walks a copy, since recycling takes pieces out of the list.
    for (const piece of [...this.rain.children]) pieces().recycle(piece as FaxiangModelwarRole2);
    for (const number of [...this.numbers.children]) numbers().recycle(number as FaxiangGameDamage);
    this.ren.text = '';
  }

  override onUpdate(): void {
    for (const piece of [...this.rain.children]) this.#fall(piece as FaxiangModelwarRole2);
  }

  #play(): void {
    const { seconds, specials, flow } = this.#rules;
    const [interval, good, bad] = flow;
    this.c1.selectedPage = 'playing';
    // Draws the second of each special once per round. One that is not below the length of the
    // round is left out. The list must be ready before the clock starts, as `#tick` reads it.
    this.#specials = specials
      .map(([kind, ...span]) => ({ kind, left: between(span) }))
      .filter(({ left }) => left < seconds);
    this.#clock.start(seconds);
    this.#spawner = SchedulerManager.gInst().schedule(() => {
      // With weights 70 and 30, a draw of 69 gives a gain and 70 a loss.
      this.#drop(between([0, good + bad]) < good ? PieceKind.Gain : PieceKind.Loss);
    }, interval / 1000);
  }

  #tick(seconds: number): void {
    this.timeLb.text = seconds;
    for (const { kind, left } of this.#specials) if (left === seconds) this.#drop(kind);
    this.ren.text = `场上 ${this.rain.numChildren}`;
  }

  #end(): void {
    console.log('游戏结束');
    // Comes before the callback, so that a new round begun there is not stopped at once. The score
    // outlasts it.
    this.stop();
    this.#onEnd(this.score);
  }

  #drop(kind: PieceKind): void {
    const piece = this.rain.addChild(pieces().get());
    // The rules give speed in hundredths: 350 moves a piece by 3.5 at each update.
    piece.init2(kind, between(ACROSS), between(this.#rules.speed) / 100);
  }

  #fall(piece: FaxiangModelwarRole2): void {
    piece.y += piece.speedY;
    if (overlap(piece, this.role)) this.#catch(piece);
    else if (piece.y > this.role.y + this.role.height + BELOW) pieces().recycle(piece);
  }

  #catch(piece: FaxiangModelwarRole2): void {
    const { doubledSeconds, turnedSeconds, gain, loss } = this.#rules;
    pieces().recycle(piece);
    this.role.gulp();
    // A loss of 5 counts as -5, as 5 while `turning` is on, and twice that while `doubling` is on
    // too.
    if (piece.typeId === PieceKind.Gain) this.#count(between(gain));
    else if (piece.typeId === PieceKind.Loss) this.#count(between(loss) * (this.turning.isOn ? 1 : -1));
    else {
      if (piece.typeId === PieceKind.Double) this.doubling.extend(doubledSeconds, DOUBLING);
      else this.turning.extend(turnedSeconds, TURNING);
      this.role.shine(true);
    }
  }

  #count(points: number): void {
    const isDoubled = this.doubling.isOn;
    this.#show(this.score + points * (isDoubled ? 2 : 1));
    const number = this.numbers.addChild(numbers().get());
    // Gets the points before doubling, with the flag beside them.
    number.showDamage(points, isDoubled);
    number.setPosition(this.role.x, this.role.y);
    tween<FaxiangGameDamage>(number)
      .by({ y: RISE.by }, RISE.seconds)
      .onComplete(() => numbers().recycle(number));
  }

  #show(score: number): void {
    this.score = score;
    this.addLb.text = Math.max(0, score);
  }

  #dim(): void {
    // Either effect may run out first, so the shine stays until both are over.
    if (!this.doubling.isOn && !this.turning.isOn) this.role.shine(false);
  }

  /** The finger steers wherever it goes from here; the latest one counts. */
  #grip(event: UIEvent): void {
    event.claimAlone();
    this.#finger = { id: event.touchId, x: event.x };
    this.role.playRun();
  }

  #steer({ touchId, x }: UIEvent): void {
    // Without a finger the id is undefined and matches no touch. The catcher moves by the
    // difference, so a finger going from 300 to 320 shifts it by 20 and it never jumps to the
    // finger.
    if (touchId !== this.#finger?.id || x === this.#finger.x) return;
    this.role.moveBy(x - this.#finger.x);
    this.#finger.x = x;
  }

  #release({ touchId }: UIEvent): void {
    // Lifting an earlier finger changes nothing once a later one has taken over.
    if (touchId !== this.#finger?.id) return;
    this.#finger = null;
    this.role.playIdle();
  }
}
