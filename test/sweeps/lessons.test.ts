import { GoodsKind } from '@zone/goods';
import { startZone } from '@zone/startZone';
import type { PointData } from 'pixi.js';
import { expect, test } from 'vitest';
import { LoginParams } from '@/core/start/LoginParams';
import { Random } from '@/layer/Random';
import { Clock } from '@/layer/time/Clock';
import { leadTo } from '@/mainline/ZhuxianGuaji/ZhuxianGuaji.zone';
import { petsOf } from '@/pets/YiShou/YiShou.zone';
import { GuideCtrl } from '@/player/Guide/GuideCtrl';
import { LESSONS } from '@/player/Guide/lessons';
import { type Game, openLogin } from '../harness/Game';
import { buttonsOnScreen } from './buttonsOnScreen';
import { ownShare } from './ownShare';

const JADE = 4;
const [PHOENIX, TIGER] = [404_080, 304_060];
/** The first lesson after the first chapter, and the level that the road asks for by then. */
const [SECOND_CHAPTER, LEVEL] = [19_001, 20];
/** Moves that a newcomer needs for a step, however clumsy he is. */
const PATIENCE = 60;
const SECONDS_TO_RETURN = 10;
const TAPS_AROUND = 3;
const GUIDE = 'GuideView.clickBg';
const BESIDE = { x: 5, y: 5 };

const CLOSE = /\.(btnCloseBase|backBtn|closeBtn|btn_close|btn_jump)\b/;
/** What he taps where nobody guides him, the first that he finds. */
const WAYS_ON = [
  ...[/\.cancelBt/, /ComChalRewardView\.btn_sure/, /\.skipBt/, /BuzhenView\.btn_challenge/],
  ...[CLOSE, /FuHuaCardView\.btn_sure/, /\.img_bg/, /MainLineChalView\.btn_challenge/, /\.battleBt/],
];

type Deed = (newcomer: Newcomer) => Promise<void>;

/** What he does at each step, be it seen or not what his tap has brought. */
const DEEDS: Readonly<Record<string, Deed>> = {
  'taps twice': (newcomer) => newcomer.follow(0, newcomer.game.doubleTap),
  'closes what he sees': async (newcomer) => {
    await newcomer.follow(1000);
    await newcomer.whileAlone(() => newcomer.tapAnyOf([CLOSE]));
  },
  'opens the page anew': async (newcomer) => {
    await newcomer.follow(1000);
    await newcomer.game.reload();
    await newcomer.enter();
  },
  'taps on a broken line': async (newcomer) => {
    newcomer.game.line?.cut();
    await newcomer.follow();
    await newcomer.game.wait(SECONDS_TO_RETURN);
  },
  'never hears the answer': async (newcomer) => {
    const { line } = newcomer.game;
    if (line) line.onmessage = null;
    await newcomer.follow();
    line?.cut();
    await newcomer.game.wait(SECONDS_TO_RETURN);
  },
  'hears the answer after 1 s': (newcomer) => newcomer.follow(1000),
  'hears the answer after 3 s': (newcomer) => newcomer.follow(3000),
  'hears the answer after 5 s': (newcomer) => newcomer.follow(5000),
  ...Object.fromEntries([1, 2, 3, 4, 5, 6, 7, 8].map((seed) => [`taps around (${seed})`, tapAround(seed)])),
};

const deeds = ownShare(Object.entries(DEEDS));

test.each(deeds)('a newcomer who %s gets through his first chapter with his jade', async (_, deed) => {
  const newcomer = await Newcomer.begin();
  await newcomer.learn(SECOND_CHAPTER, deed);
  const { player } = newcomer.game;
  const kinds = [...petsOf(player).values()].map(({ gid }) => gid);
  expect(kinds).toEqual(expect.arrayContaining([PHOENIX, TIGER]));
  expect(player.role.militaryRank).toBe(2);
  expect(newcomer.steps.size).toBeGreaterThan(30);
});

test.each(deeds)('who %s still learns what opens later, with his jade', async (_, deed) => {
  const newcomer = await Newcomer.begin();
  const { game } = newcomer;
  game.player.setLevel(LEVEL);
  GuideCtrl.gInst().step = SECOND_CHAPTER;
  for (const { stage, steps } of LESSONS) {
    const [first, last] = [steps[0]?.id ?? 0, steps.at(-1)?.id ?? 0];
    if (!stage || first < SECOND_CHAPTER) continue;
    game.delayAnswers(0);
    leadTo(game.player, stage);
    await game.settle();
    GuideCtrl.gInst().updateGuide();
    await newcomer.learn(last + 1, deed);
  }
  expect(newcomer.steps.size).toBeGreaterThan(10);
});

class Newcomer {
  /** At which the guide has led him. */
  readonly steps = new Set<number>();
  /** What he has tapped by himself. */
  readonly #taps: string[] = [];

  private constructor(readonly game: Game) {}

  static async begin(): Promise<Newcomer> {
    const game = await openLogin('newcomer');
    game.zone = startZone(() => Clock.gInst().now);
    const newcomer = new Newcomer(game);
    await newcomer.enter();
    return newcomer;
  }

  async enter(): Promise<void> {
    await this.game.enter();
    // Testers' buttons would give him anything.
    LoginParams.gInst().isShowGm = false;
  }

  /** Goes on until a lesson is over, with that deed at each of its steps. */
  async learn(end: number, deed: Deed): Promise<void> {
    for (let moves = 0; GuideCtrl.gInst().step < end; moves++) {
      const { step } = GuideCtrl.gInst();
      if (moves > PATIENCE)
        throw new Error(`He is stuck at ${step} after ${this.#taps.slice(-9).join(', ')}`);
      await this.game.wait(1);
      if (!this.game.sees('GuideView')) await this.tapAnyOf(WAYS_ON);
      else if (this.steps.has(step)) await this.follow();
      else {
        await deed(this);
        this.steps.add(step);
        moves = 0;
      }
    }
  }

  /** What a tap of the guide does is free. From now on the answers take so long. */
  async follow(delay = 0, tap = this.game.tap): Promise<void> {
    const { game } = this;
    const { step } = GuideCtrl.gInst();
    const jade = jadeOf(game);
    game.delayAnswers(delay);
    await tap.call(game, GUIDE);
    expect(jadeOf(game), `jade after ${step}`).toBeGreaterThanOrEqual(jade);
  }

  /** A few taps, as long as nobody guides him. */
  async whileAlone(tap: () => Promise<void>): Promise<void> {
    for (let taps = 0; taps < TAPS_AROUND && !this.game.sees('GuideView'); taps++) await tap();
  }

  /** The first one that a finger can reach and that he hasn't just tried in vain, else beside a pop-up. */
  async tapAnyOf(ways: readonly RegExp[]): Promise<void> {
    const buttons = [...buttonsOnScreen()].filter(([name]) => name !== this.#taps.at(-1));
    const way = ways.find((pattern) => buttons.some(([name]) => pattern.test(name)));
    await this.tapAt(buttons.find(([name]) => way?.test(name)));
  }

  async tapAt([name, place]: readonly [string, PointData] = ['beside', BESIDE]): Promise<void> {
    this.#taps.push(name);
    await this.game.hurry(place, [0]);
    await this.game.settle();
  }
}

function tapAround(seed: number): Deed {
  const random = new Random();
  random.seed(seed);
  return async (newcomer) => {
    await newcomer.follow(1000);
    await newcomer.whileAlone(() => newcomer.tapAt(random.pick([...buttonsOnScreen()])));
  };
}

const jadeOf = ({ zone, player }: Game) => zone.keeperOf(GoodsKind.Currency).count(player, JADE);
