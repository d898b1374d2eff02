import { Zone } from '@zone/Zone';
import type { PointData } from 'pixi.js';
import { vi } from 'vitest';
import { Clock } from '@/layer/time/Clock';
import { Scheduler } from '@/layer/time/Scheduler';
import { Tweens } from '@/layer/tween/Tweens';
import { UIBar } from '@/layer/widgets/UIBar';
import { NProtoNum } from '@/protocol/NProtoNum';
import type { Screen } from '@/ui/framework/view/Screen';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { Game } from '../harness/Game';
import { beginRichly } from './beginRichly';
import { buttonsOnScreen } from './buttonsOnScreen';
import { FrameButtons } from './FrameButtons';
import { differences, type Look } from './lookOf';
import { lookOfScreens } from './lookOfScreens';
import { isMadeUp, open } from './openings';
import { screensOpen } from './screensOpen';

const PAID_MS = 100;
/** Until the answers are there, and have moved what they move. */
const REST_SECONDS = 0.7;
/** Enough for the zone to tell everything, and too short for anything to move. */
const BLINK = 0.05;

const frames = new FrameButtons();

export interface Walk {
  /** What a refresh changes, by the tap before, and the buttons that no finger reaches again. */
  readonly faults: readonly string[];
  /** What each button has asked the zone, if it has. */
  readonly requests: ReadonlyMap<string, readonly NProtoNum[]>;
}

/** Taps the buttons of an opening, and has all screens refreshed after each tap. */
export class Walker {
  readonly #requests = new Map<string, readonly NProtoNum[]>();
  /** What was shown whenever the screens were refreshed: most taps lead back to something known. */
  readonly #refreshed = new Set<string>();
  /** Those of the opening, which a tap can cover. */
  #screens: readonly Screen[] = [];
  readonly #schedule = vi.spyOn(Scheduler.prototype, 'schedule');

  constructor(
    private readonly game: Game,
    private readonly opening: string,
  ) {}

  async tapAll(): Promise<Walk> {
    const all: string[] = [];
    await this.#open();
    const buttons = [...buttonsOnScreen('last').keys()];
    for (const button of buttons.filter((one) => frames.isToTry(one, this.opening))) {
      const place = await this.#reach(button);
      const faults = place ? await this.#tap(button, place) : ['out of reach'];
      if (faults.length) all.push(`${button}: ${faults}`);
    }
    this.#schedule.mockRestore();
    return { faults: all, requests: this.#requests };
  }

  async #open(): Promise<void> {
    await open(this.game, this.opening);
    this.#screens = screensOpen();
  }

  /** Former taps may have covered or used up what the opening shows. */
  async #reach(button: string): Promise<PointData | null | undefined> {
    const look = () =>
      String(screensOpen()) === String(this.#screens) ? buttonsOnScreen('last').get(button) : null;
    const openAnew = () => this.#open().then(look, () => null);
    const beginAnew = () => beginRichly(this.game).then(openAnew);
    return look() ?? (await openAnew()) ?? (await beginAnew());
  }

  /** Gives what a refresh changes then. */
  async #tap(button: string, place: PointData): Promise<readonly string[]> {
    const serve = vi.spyOn(Zone.prototype, 'serve');
    // What is ordered for money is paid at once.
    Clock.gInst().after(PAID_MS, () => this.game.zone.beat(this.game.player));
    await this.game.tapAt(place);
    await this.game.wait(REST_SECONDS);
    const requests = serve.mock.calls.map(([, id]) => id).filter((id) => id !== NProtoNum.CS_251);
    serve.mockRestore();
    if (requests.length) this.#requests.set(button, requests);
    // Of what is made up the zone answers something else.
    const isOdd = requests.length > 0 && isMadeUp(this.opening);
    const faults = isOdd ? [] : await this.#refresh();
    // What the game says of odd taps doesn't matter here.
    this.game.errors.length = 0;
    if (isOdd || faults.length) this.#screens = [];
    return faults;
  }

  async #refresh(): Promise<readonly string[]> {
    const shown = this.#look();
    const sight = JSON.stringify([...shown]);
    if (this.#refreshed.has(sight)) return [];
    this.#refreshed.add(sight);
    const ticks = this.#countTicks();
    const started = tweensOf(() => ViewMgr.gInst().refresh());
    if (this.#countTicks() > ticks) started.push('a second tick');
    const changes = [...differences(shown, this.#look()), ...started];
    if (changes.length || isMadeUp(this.opening)) return changes;
    this.game.zone.welcome(this.game.player);
    await this.game.wait(BLINK);
    return differences(shown, this.#look());
  }

  #countTicks(): number {
    return this.#schedule.mock.results.filter(({ value }) => value.active && !value.repeat).length;
  }

  /** What is covered counts as well: the player comes back to it. */
  #look(): Look {
    const covered = this.#screens.filter(({ base, parent }) => base?.mgrOpenFlag && !parent);
    return lookOfScreens([...covered, ...screensOpen()]);
  }
}

/** Bars may fill again to where they stand. */
function tweensOf(action: () => void): string[] {
  const add = vi.spyOn(Tweens.prototype, 'add');
  action();
  const targets = add.mock.calls.map(([tween]) => tween.target);
  add.mockRestore();
  return targets.filter((target) => !(target instanceof UIBar)).map(String);
}
