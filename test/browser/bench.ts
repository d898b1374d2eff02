import { samples } from '../samples';
import { arrivalOn } from './arrival';
import { BrowserGame } from './BrowserGame';
import buildGame from './buildGame';
import { downloads, MOST } from './downloads';

const STARTS = 9;
const ROUNDS = 6;
/** Each screen once; its further pages hold nothing that it doesn't. */
const SCREENS = Object.keys(samples).filter((name) => !name.includes('.'));
const SLOW_PHONE = { slowness: 4 };
const LINES = [
  { name: 'slow 4G', kilobits: 1600, latency: 150, ...SLOW_PHONE, goals: [4.5, 6] },
  { name: '4G', kilobits: 9000, latency: 170, ...SLOW_PHONE, goals: [2.5, 2.5] },
];

await buildGame();
const server = await BrowserGame.open();
const { browser, address } = server;
// A second page would draw its own game meanwhile.
await server.page.close();

/** Milliseconds from the navigation to a moment that the page tells, on a browser that has stored nothing. */
async function startOf(path: string, moment: () => number | undefined | false): Promise<number> {
  const fresh = await browser.newPage({ viewport: { width: 720, height: 1280 } });
  await fresh.goto(address + path);
  const reached = await fresh.waitForFunction(moment);
  const time = Number(await reached.jsonValue());
  await fresh.close();
  return time;
}

async function startCost(): Promise<number> {
  const ratios: number[] = [];
  for (let count = 0; count < STARTS; count++) {
    const bare = await startOf(
      'test/browser/bare.html',
      () => performance.getEntriesByName('drawn')[0]?.startTime,
    );
    const whole = await startOf('?test', () => globalThis.testPage?.started() && performance.now());
    ratios.push(whole / bare);
  }
  return ratios.sort((a, b) => a - b)[Math.floor(STARTS / 2)] ?? 0;
}

/** What stays in memory: the last round of opening and closing every screen against the second. */
async function memoryGrowth(): Promise<number> {
  // Compiled code would count as well.
  const interpreted = await BrowserGame.open({ flags: ['--js-flags=--jitless'] });
  const { page } = interpreted;
  const tools = await page.context().newCDPSession(page);
  await interpreted.enter();
  const used: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    for (const name of SCREENS) {
      await page.evaluate(async (name) => {
        testPage.open(name);
        await testPage.settle();
        await testPage.draw();
        await testPage.closeAll();
      }, name);
    }
    await page.evaluate(() => testPage.release());
    // What was logged is kept for the developer tools.
    await tools.send('Runtime.discardConsoleEntries');
    await tools.send('HeapProfiler.collectGarbage');
    used.push((await tools.send('Runtime.getHeapUsage')).usedSize);
  }
  await interpreted.close();
  return (used.at(-1) ?? 0) / (used[1] ?? 1);
}

const start = await startCost();
const arrivals = [];
for (const { name, goals, ...line } of LINES) {
  const times = await arrivalOn(browser, address, line);
  const what = ['seconds until the login can be tapped', 'and from a tap at once to the first home'];
  arrivals.push(
    ...times.map((time, index) => ({
      what: `${what[index]}, on ${name}`,
      is: time.toFixed(1),
      atMost: goals[index],
    })),
  );
}
await server.close();
const { first, city } = await downloads();
const game = await BrowserGame.open();
const { page } = game;
await game.enter();
// Newcomers arrive in front of a battle, which would count as well.
await page.evaluate(() => testPage.closeAll());
const figures = await page.evaluate(() => testPage.figureCost());
const memory = await memoryGrowth();
console.table([
  {
    what: 'time to the first screen, against a page that only starts the renderer',
    is: start.toFixed(2),
    atMost: 1.8,
  },
  ...arrivals,
  { what: 'first download, zipped, in KB', is: first.toFixed(0), atMost: MOST.first },
  { what: 'from there to the city', is: city.toFixed(0), atMost: MOST.city },
  {
    what: 'processor time of a frame of twelve figures in a battle, against the bare renderer',
    is: figures.toFixed(2),
    atMost: 3,
  },
  { what: 'memory after opening every screen six times, against twice', is: memory.toFixed(3), atMost: 1.05 },
]);
await game.close();
