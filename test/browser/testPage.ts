import { TITLE_LETTERS } from '@art/letters';
import type { PointData } from 'pixi.js';
import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { FightCtrl } from '@/battle/Fight/FightCtrl';
import { Requests } from '@/core/ctrl/Requests';
import { NetChannelManager } from '@/core/net/NetChannelManager';
import { LoginParams } from '@/core/start/LoginParams';
import { Downloads } from '@/layer/assets/Downloads';
import { Picture } from '@/layer/pictures/Picture';
import { UIPicture } from '@/layer/pictures/UIPicture';
import { Stage } from '@/layer/stage/Stage';
import { UIRoot } from '@/layer/stage/UIRoot';
import { FONT_FILES } from '@/layer/text/fonts';
import { UIText } from '@/layer/text/UIText';
import { Clock, FRAME_MS } from '@/layer/time/Clock';
import { LastTap } from '@/layer/touch/LastTap';
import { UIObject } from '@/layer/tree/UIObject';
import { unframe } from '@/protocol/frame';
import { NProtoNum } from '@/protocol/NProtoNum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { registeredViews } from '@/ui/framework/view/viewRegistry';
import { find, findOnScreen } from '../harness/find';
import { reach } from '../harness/reach';
import { shownIn } from '../harness/shownIn';
import { textOf } from '../harness/textOf';
import { OwnAnswers } from '../OwnAnswers';
import { samples } from '../samples';
import { figureCost } from './figureCost';
import { drawFrame, skipTime, takeFrames } from './frames';
import { loseCard } from './loseCard';

const TRANSITIONS_MS = 600;
const TRAVELLING_MS = 4;
const RELEASED_MS = 660_000;
const MINUTE_MS = 60_000;
/** Figures that nobody shows are looked for once a second, by frames. */
const SWEPT_MS = 2000;
/** Each comes in three parts. */
const FONTS = 3 * Object.keys(FONT_FILES).length;

const BRUSH = Object.values(TITLE_LETTERS).join('');

const TAGS = /\[\/?(color|size|url|b|u)\b[^\]]*\]|<\/?(u|br|nobr|img|link)\b[^>]*>/g;

/** Requests to the zone so far. */
let sent = 0;
const { send } = WebSocket.prototype;
WebSocket.prototype.send = function (data) {
  if (unframe(data as Uint8Array).id !== NProtoNum.CS_251) sent++;
  send.call(this, data);
};

const wanted = new Set<string>();
const { load } = Picture.prototype;
Picture.prototype.load = function (done) {
  wanted.add(this.id);
  load.call(this, done);
};

const nameOf = (picture: string) => picture.replace(/^\/|\/spriteFrame$/g, '');

/** What the first home has taken: it stands when the battle that waits there is asked for. */
let home: { pictures: string[]; files: string[] } | null = null;
const { getBuzhenEnemyData } = BuzhenCtrl.prototype;
BuzhenCtrl.prototype.getBuzhenEnemyData = function (...mode) {
  BuzhenCtrl.prototype.getBuzhenEnemyData = getBuzhenEnemyData;
  const files = performance.getEntriesByType('resource').map(({ name }) => new URL(name).pathname);
  home = { pictures: [...wanted].map(nameOf), files };
  getBuzhenEnemyData.apply(this, mode);
};

/** Pictures and answers take real time. */
const travelling = () => scheduler.postTask(() => {}, { delay: TRAVELLING_MS });

/** Lies beside the built game in its page, for tests that reach into it. */
const driver = {
  /** Whether the first screen stands with all its pictures. */
  started: () => UIRoot.gInst().view.numChildren > 0 && !Downloads.gInst().busy,

  /** Goes on until the player stands in the game and sees all of his home. */
  async arrived(): Promise<void> {
    // In real time: a busy zone must not look like a dead line.
    while (!LoginParams.gInst().isEnterGame) {
      await travelling();
      await drawFrame();
    }
    await driver.look();
    await driver.settle();
  },

  /** The same, with its fonts. */
  async entered(): Promise<void> {
    await driver.arrived();
    await driver.until(() => document.fonts.size >= FONTS);
    await driver.settle();
  },

  /** The files that came for the first home, and its pictures as `art/arrival.ts` names them. */
  async home(): Promise<NonNullable<typeof home>> {
    while (!home) await driver.settle();
    return home;
  },
  /** The pictures that are shown now, figures apart. */
  shown: () =>
    shownIn(UIRoot.gInst().view, UIPicture).flatMap(({ picture }) => (picture ? nameOf(picture.id) : [])),
  /** Those of them that the graphics card has. */
  drawn: () =>
    shownIn(UIRoot.gInst().view, UIPicture).flatMap(({ picture }) =>
      Object.values(picture?.texture?.source._gpuData ?? {}).some(Boolean) ? (picture?.id ?? []) : [],
    ),

  screens: () => registeredViews().map(({ viewName }) => viewName),
  shows: (name: string) => findOnScreen(name) !== undefined,
  /** Markup that can be read as text: its layout doesn't say `markup: true`. */
  tags: () => textOf(UIRoot.gInst().view).match(TAGS) ?? [],
  /** What stands in titles and is missing among the letters of the brush. */
  strangeLetters(): string {
    const titles = shownIn(UIRoot.gInst().view, UIText).filter(({ font }) => font === 'title');
    const letters = titles.flatMap(({ _plainText }) => [..._plainText]);
    return letters.filter((letter) => /\p{L}/u.test(letter) && !BRUSH.includes(letter)).join('');
  },
  read: (name: string) => textOf(find(name)),
  /** Also what opens because others have closed. */
  async closeAll(): Promise<void> {
    FightCtrl.gInst().battle_result_close();
    ViewMgr.gInst().closeOtherView();
    await driver.settle();
    ViewMgr.gInst().closeOtherView();
  },

  open(name: string): void {
    const { prepare, id, data } = samples[name] ?? {};
    OwnAnswers.gInst().end();
    prepare?.();
    if (id) ViewMgr.open(id, data);
  },

  async wait(): Promise<void> {
    await travelling();
    await driver.pass(FRAME_MS);
  },

  /** Time stands still: what counts down must not run out while pictures travel, however long that takes. */
  async downloaded(): Promise<void> {
    while (Downloads.gInst().busy) {
      await travelling();
      // The page's own timers have moved the clock on, by which frames would be due.
      Clock.gInst().dropFrames(-FRAME_MS);
      await driver.pass(0);
    }
  },

  /** Hurries through transitions, until the zone has answered everything and every picture is there. */
  async settle(): Promise<void> {
    let asked: number;
    do {
      await driver.downloaded();
      await driver.pass(TRANSITIONS_MS);
      asked = sent;
      await driver.answered();
    } while (Downloads.gInst().busy || sent > asked);
  },

  /** Where on the page a finger touches an object, as soon as a player has seen it there. */
  async aim(target: string): Promise<PointData> {
    await driver.settle();
    while (!LastTap.gInst().isMeant(reach(target))) await driver.wait();
    const { x, y } = reach(target);
    const canvas = Stage.gInst().canvas?.getBoundingClientRect() ?? new DOMRect();
    const scale = canvas.width / UIRoot.gInst().view.width;
    return { x: canvas.x + x * scale, y: canvas.y + y * scale };
  },

  async answered(): Promise<void> {
    let isAnswered = false;
    Requests.gInst().whenAnswered(() => {
      isAnswered = true;
    });
    await driver.until(() => isAnswered || !NetChannelManager.gInst().game?.isWorking);
  },

  /** In real time: a busy zone must not look like a dead line. */
  async until(isOver: () => boolean): Promise<void> {
    while (!isOver()) {
      await travelling();
      await driver.pass(TRAVELLING_MS);
    }
  },

  pass: (ms: number) => Clock.gInst().advance(ms, () => scheduler.postTask(() => {})),

  /** Closed screens are released after some idle minutes, and then, as long after, the figures that they held. */
  async release(): Promise<void> {
    for (const _ of ['screens', 'figures', 'pictures']) {
      for (let ms = 0; ms < RELEASED_MS; ms += MINUTE_MS) await Clock.gInst().passTime(MINUTE_MS);
      Clock.gInst().dropFrames();
      await driver.pass(SWEPT_MS);
      await driver.settle();
    }
    await skipTime(RELEASED_MS);
  },

  UIObject,
  figureCost,
  loseCard,
  takeFrames,

  /** Draws a frame and waits for what it asks for: pictures are fetched when they are first seen. */
  async look(): Promise<boolean> {
    await drawFrame();
    if (!Downloads.gInst().busy) return false;
    await driver.downloaded();
    return true;
  },

  /** Shows what has come up, once it has played for some time. */
  async show(seconds: number): Promise<void> {
    await driver.settle();
    await driver.pass(seconds * 1000);
    await driver.draw();
  },

  /** Shows the screen as it is now. */
  async draw(): Promise<void> {
    while (await driver.look());
  },
};

declare global {
  var testPage: TestPage;
}
type TestPage = typeof driver;
globalThis.testPage = driver;
