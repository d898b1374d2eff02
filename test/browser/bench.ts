/*
 * Measures the built game and prints each figure beside the most it should be; a figure above its
 * limit fails nothing. The builds come first, since the pages are served from them. The start and
 * the arrivals share one browser and one zone, which are closed before the first battle, the
 * downloads and the cost of a frame get games of their own. Times are taken repeatedly and the
 * middle one counts, so that a single slow run doesn't show.
 */
import { arrivalOn, firstBattleOn } from './arrival';
import { BrowserGame } from './BrowserGame';
import { bareStart, buildBare } from './bareStart';
import buildGame from './buildGame';
import { downloads, MOST } from './downloads';
import { leftovers } from './memory';

const TIMES = 5;
/** They are short, and differ by a quarter. */
const STARTS = 15;
/**
 * An infinite rate makes `openOn` leave the line without a limit.
 */
const AT_HOME = { kilobits: Infinity, latency: 0, slowness: 1 };
const SLOW_PHONE = { slowness: 4 };
const SLOW_LINE = { kilobits: 1600, latency: 150, ...SLOW_PHONE };
/**
 * The goals stand in the order of what `arrivalOn` returns: the login first, then the home.
 */
const LINES = [
  { name: 'slow 4G', ...SLOW_LINE, goals: [4.5, 6] },
  { name: '4G', kilobits: 9000, latency: 170, ...SLOW_PHONE, goals: [2.5, 2.5] },
];

await buildGame();
// Has to follow the build of the game, which empties the folder that both share; this one leaves
// in place what it finds.
await buildBare();
const server = await BrowserGame.open();
const { browser, address } = server;
// A second page would draw its own game meanwhile.
await server.page.close();

/**
 * A ratio depends less on the speed of the machine than seconds do: 0.9 seconds to the login
 * against 0.6 for the bare page make 1.5.
 */
async function startCost(): Promise<number> {
  const [login] = await arrivalOn(browser, address, AT_HOME);
  return login / (await bareStart(browser, address));
}

async function severalTimes<T>(measure: () => Promise<T>, times = TIMES): Promise<T[]> {
  const figures: T[] = [];
  // One run after another, because runs side by side would slow each other down.
  for (let count = 0; count < times; count++) figures.push(await measure());
  return figures;
}

/**
 * Sorts the given array in place. Of five figures it takes the third, of an even count the upper
 * one of the middle two, and of none it makes 0.
 */
const middle = (figures: number[]) => figures.sort((a, b) => a - b)[Math.floor(figures.length / 2)] ?? 0;

/** Of two times that belong together, each for itself. */
const middles = (times: [number, number][]) =>
  [0, 1].map((index) => middle(times.map((time) => time[index] ?? 0)).toFixed(1));

async function firstBattle(): Promise<string[]> {
  const game = await BrowserGame.open({ isNewcomer: true });
  await game.page.close();
  const times = await severalTimes(() => firstBattleOn(game.browser, game.address, SLOW_LINE));
  await game.close();
  return middles(times);
}

const start = middle(await severalTimes(startCost, STARTS));
const arrivals = [];
for (const { name, goals, ...line } of LINES) {
  const times = await severalTimes(() => arrivalOn(browser, address, line));
  const [login, home] = middles(times);
  arrivals.push(
    { what: `seconds until the login can be tapped, on ${name}`, is: login, atMost: goals[0] },
    { what: `and from a tap at once to the first home, on ${name}`, is: home, atMost: goals[1] },
  );
}
// Ends the browser along with the server, so that neither takes processor time from what is
// measured next.
await server.close();
const [formation, field] = await firstBattle();
const { first, city } = await downloads();
const game = await BrowserGame.open({ sharpness: 1 });
const { page } = game;
await game.enter();
// Newcomers arrive in front of a battle, which would count as well.
await page.evaluate(() => testPage.closeAll());
const figures = middle(await severalTimes(() => page.evaluate(() => testPage.figureCost())));
const left = await leftovers();
console.table([
  {
    what: 'time to the login, against a page that only starts the renderer',
    is: start.toFixed(2),
    atMost: 1.8,
  },
  ...arrivals,
  { what: 'ten seconds later, until the formation of the first battle is whole', is: formation, atMost: 2 },
  { what: 'and from the next tap, until its field is', is: field, atMost: 2 },
  { what: 'first download, zipped, in KB', is: first.toFixed(0), atMost: MOST.first },
  { what: 'from there to the city', is: city.toFixed(0), atMost: MOST.city },
  {
    what: 'processor time of a frame of twelve figures in a battle, against the bare renderer',
    is: figures.toFixed(2),
    atMost: 3,
  },
  {
    what: 'objects that a third round of all screens leaves behind',
    is: left.objects,
    atMost: 0,
  },
  { what: 'decoded pictures in memory then, in MB', is: left.pictures.toFixed(0), atMost: 100 },
]);
await game.close();
