/*
 * Puts delays between the zone and the client and checks that taps, mails and the line bear them.
 * A `Pace` gives the delay of each message, and `keepPace` applies it by replacing `send` on the
 * prototype of all connections. `enter` opens the login, sets the pace and waits until the player
 * is in the game; `levelsBy` then counts the level requests that reach the zone. Time is that of
 * the run's clock, which the tests move on by `game.wait` and `pass`.
 */
import { Connection } from '@zone/Connection';
import { numberOf } from '@zone/messages';
import { afterEach, expect, test, vi } from 'vitest';
import { Requests } from '@/core/ctrl/Requests';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { LoginParams } from '@/core/start/LoginParams';
import { Clock } from '@/layer/time/Clock';
import { EmailCtrl } from '@/player/Email/EmailCtrl';
import { NProtoNum } from '@/protocol/NProtoNum';
import { SC_272 } from '@/protocol/server.messages';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { type Game, openLogin } from './harness/Game';
import { ownPet } from './harness/ownPet';
import { reach } from './harness/reach';
import { pass } from './pass';

const { CS_503, SC_102, SC_104, SC_252 } = NProtoNum;

const YOUNG = 10_019;
const UP = 'ChildYiShouLevel.upBt';
const CALM = [0, 700, 1400, 2100];
const HURRIED = [0, 150, 300];
const NEVER = Number.POSITIVE_INFINITY;

/** How many milliseconds a server takes for a message. */
type Pace = (message: NProtoNum) => number;

/**
 * Sets the answers to heartbeats, `SC_252`, apart from the rest: `beatsAfter(0, 500)` lets them
 * through at once and holds back all else for half a second.
 */
const beatsAfter =
  (ms: number, others = 0): Pace =>
  (message) =>
    message === SC_252 ? ms : others;

/** Of a login until the player is in the game, and from then on. */
function paces(login: Pace, play: Pace): Pace {
  let isEntered = false;
  return (message) => {
    // A login after a lost line begins with this message too, so the pace of logins holds again.
    if (message === SC_102) isEntered = false;
    if (message === SC_104) isEntered = true;
    // `SC_104` ends the login but still takes the login's pace, though the flag is already set.
    return isEntered && message !== SC_104 ? play(message) : login(message);
  };
}

/**
 * Until the player is in, `SC_102` takes `loading` milliseconds, heartbeats get no answer and the
 * rest comes at once. Afterwards nothing is delayed.
 */
const silentFor = (loading: number): Pace =>
  paces((message) => (message === SC_102 ? loading : beatsAfter(NEVER)(message)), beatsAfter(0));

function oneBeatASecond(): Pace {
  let last = 0;
  return (message) => {
    const { now } = Clock.gInst();
    if (message !== SC_252) return 0;
    // Counted from the last answer, not from the last heartbeat: after an answer at 5000 one at
    // 5700 is dropped, and one at 6000 is answered.
    if (now - last < 1000) return NEVER;
    last = now;
    return 0;
  };
}

/**
 * Taken before any test replaces it, so that the replacements can still send for real.
 */
const { send } = Connection.prototype;

function keepPace(pace: Pace): void {
  vi.spyOn(Connection.prototype, 'send').mockImplementation(function (this: Connection, message, values) {
    const ms = pace(numberOf(message));
    const tell = () => send.call(this, message, values);
    // Without a delay the message goes out within the same call. One that is never to come is
    // dropped here and gets no timer.
    if (!ms) tell();
    else if (ms < NEVER) Clock.gInst().after(ms, tell);
  });
}

// The prototype is shared, so a pace left on it would slow down the next test.
afterEach(() => {
  vi.restoreAllMocks();
});

async function enter(pace: Pace): Promise<Game> {
  const game = await openLogin();
  // Set before entering, so that it already holds for the messages of the login.
  keepPace(pace);
  await game.enter();
  while (!LoginParams.gInst().isEnterGame) await game.wait(1);
  return game;
}

/** How often so many taps raise a pet's level. */
async function levelsBy(taps: readonly number[], game: Game): Promise<number> {
  await game.open(UIConstEnum.yishou_level, { vo: ownPet(YOUNG), camp: 0 });
  await game.wait(1);
  // Watched only once the screen is open, so that nothing sent before the taps is counted.
  const serve = vi.spyOn(game.zone, 'serve');
  await game.hurry(reach(UP), taps);
  // Longer than the ten seconds of the slowest server, so that late answers still fall into this
  // count.
  await game.wait(12);
  const levels = serve.mock.calls.filter(([, id]) => id === CS_503).length;
  serve.mockRestore();
  return levels;
}

// Four calm taps, 700 ms apart, raise four levels. Three hurried ones within 300 ms raise one, as
// the answer takes 500 ms; so do four within nine seconds when it takes ten.
test.each<[string, Pace, readonly number[], number]>([
  ['answers all at once', beatsAfter(0), CALM, 4],
  ['is silent until the player has entered', silentFor(0), CALM, 4],
  ['is silent for ten seconds before', silentFor(10_000), CALM, 4],
  ['answers one heartbeat a second at most', oneBeatASecond(), CALM, 4],
  ['answers heartbeats a second late', beatsAfter(1000), CALM, 4],
  ['answers heartbeats three seconds late', beatsAfter(3000), CALM, 4],
  ['answers no heartbeat', beatsAfter(NEVER), CALM, 4],
  ['answers heartbeats at once, and all else later', beatsAfter(0, 500), HURRIED, 1],
  ['is ten seconds away', paces(beatsAfter(0), beatsAfter(10_000, 10_000)), [0, 3000, 6000, 9000], 1],
])('a server that %s', async (_, pace, taps, levels) => {
  const game = await enter(pace);
  expect(await levelsBy(taps, game)).toBe(levels);
  game.line?.cut();
  // First the client has to notice the loss, then to get over it. The pace lies on the prototype,
  // so it holds for a new connection as well.
  while (!Requests.gInst().isLost) await game.wait(1);
  while (Requests.gInst().isLost) await game.wait(1);
  expect(await levelsBy(taps, game)).toBe(levels);
});

test('a mail is read when it is opened, though heartbeats are answered before', async () => {
  await enter(beatsAfter(0, 200));
  // The first mail of the list; its object is kept to see the mark appear on it.
  const [id = 0, mail] = [...EmailCtrl.gInst().emailDic][0] ?? [];
  EmailCtrl.gInst().CG305([id]);
  await pass(3000);
  expect(mail?.data.read).toBe(1);
});

test('the silence of a server that answers no heartbeat is no loss', async () => {
  const game = await enter(beatsAfter(NEVER));
  const { line } = game;
  await game.wait(60);
  // The very same object, so the client has not connected anew in that minute.
  expect(game.line).toBe(line);
});

test('heartbeats go out every two seconds, also when the server tells the day with each of them', async () => {
  const game = await openLogin();
  await game.enter();
  const { openDays, open08Days: open08Day } = GlobalCtrl.gInst();
  vi.spyOn(Connection.prototype, 'send').mockImplementation(function (this: Connection, message, values) {
    send.call(this, message, values);
    // The days are sent back unchanged: what is tried is the message itself, right after each
    // heartbeat's answer.
    if (numberOf(message) === SC_252) send.call(this, SC_272, { openDays, open08Day });
  });
  const beat = vi.spyOn(game.zone, 'beat');
  await levelsBy(CALM, game);
  // Forgets the heartbeats sent during the taps. The 20 seconds that follow hold ten of them, one
  // every two seconds.
  beat.mockClear();
  await game.wait(20);
  expect(beat).toHaveBeenCalledTimes(10);
});
