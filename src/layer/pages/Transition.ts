import type { UIComponent } from '../tree/UIComponent';
import { type Tween, tween } from '../tween/tween';
import { AutoPlay } from './AutoPlay';
import { endOf, inPose, type Motion } from './motion';

export interface TransitionSpec {
  /** By child; "self" is the component, which can do all but move. Several moves follow each other. */
  readonly moves?: Readonly<Record<string, Motion | readonly Motion[]>>;
  /** Plays by itself, again and again, while it can be seen. */
  readonly auto?: true;
}

/** A motion of a component's children that its layout describes. */
export class Transition {
  #tweens: Tween[] = [];

  constructor(
    readonly name: string,
    private readonly spec: TransitionSpec,
    private readonly component: UIComponent,
  ) {
    if (spec.auto) component.node.addComponent(AutoPlay).transition = this;
  }

  get playing(): boolean {
    return this.#tweens.length > 0;
  }

  /** It ends silently with its component. */
  get disposed(): boolean {
    return this.component.disposed;
  }

  /** From the start, also when it runs already. One without any moves completes as well. */
  play(done: (() => void) | null = null, delay = 0): void {
    this.stop();
    const ends = Object.entries(this.spec.moves ?? {}).map(([name, moves]) =>
      this.#move(name, [moves].flat() as Motion[], delay),
    );
    const whole = tween<Transition>(this).wait(Math.max(delay, ...ends));
    this.#tweens.push(whole);
    whole.onComplete(() => {
      this.#tweens = [];
      done?.();
    });
  }

  playForever(): void {
    this.play(() => this.playForever());
  }

  /** Leaves everything where it is and doesn't complete. */
  stop(): void {
    for (const running of this.#tweens) running.stop();
    this.#tweens = [];
  }

  /** Starts the moves of one child and says when the last of them ends. */
  #move(name: string, moves: readonly Motion[], delay: number): number {
    const object = name === 'self' ? this.component : this.component.getChild(name);
    if (!object) return delay;
    Object.assign(object, inPose(object, moves[0]?.from));
    const run = tween(object).wait(delay);
    for (const move of moves) {
      run.wait(move.wait ?? 0);
      run.call(() => Object.assign(object, inPose(object, move.from)));
      run.to(endOf(object, move), move.seconds, move.ease);
    }
    this.#tweens.push(run);
    return moves.reduce((end, { wait = 0, seconds }) => end + wait + seconds, delay);
  }
}
