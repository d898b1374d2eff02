/*
 * Runs the browser host on stubbed globals. Each test sets up its window before it calls
 * browserHost, because storage is looked up during that call.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { dropRun } from '../run';
import { browserHost } from './browserHost';
import { host, useHost } from './currentHost';
import { HostEvent } from './Host';

/**
 * Shared by the tests, so the listeners of earlier hosts stay on it.
 */
const page = Object.assign(new EventTarget(), { hidden: false });

beforeEach(() => {
  dropRun();
  vi.stubGlobal('document', page);
  vi.stubGlobal('location', { href: 'https://game.test/' });
});

afterEach(() => vi.unstubAllGlobals());

function denied(): never {
  throw new Error('Denied');
}

// The getter either throws or gives null, and both ways lead to a store in memory.
test.each([
  ['refuses storage', denied],
  ['has none', () => null],
])('a page that %s keeps what is stored as long as it is open', (_, localStorage) => {
  vi.stubGlobal('window', Object.defineProperty({}, 'localStorage', { get: localStorage }));
  const { store } = browserHost();
  expect(store.getItem('sound')).toBeNull();
  store.setItem('sound', 'on');
  expect(store.getItem('sound')).toBe('on');
});

test('only web pages are opened, and they cannot reach back', () => {
  const [open, assign] = [vi.fn(), vi.fn()];
  vi.stubGlobal('window', { open, localStorage: {} });
  vi.stubGlobal('location', { href: 'https://game.test/', assign });
  const { openPage, leaveFor } = browserHost();
  // The first two addresses parse as URLs, but their protocol is neither http nor https, so just
  // the third gets through.
  for (const address of ['javascript:alert(1)', 'data:text/html,x', 'https://help.test/a?b=1']) {
    openPage(address);
    leaveFor(address);
  }
  expect(open.mock.calls).toEqual([['https://help.test/a?b=1', '_blank', 'noopener']]);
  expect(assign.mock.calls).toEqual([['https://help.test/a?b=1']]);
});

test('going to the background is told to the run that lives, not to a former one', () => {
  vi.stubGlobal('window', { localStorage: {} });
  const browser = browserHost();
  const [former, current] = [vi.fn(), vi.fn()];
  useHost(browser);
  host().events.on(HostEvent.Hidden, former);
  // Ending the run clears the listeners on its host, so the same browser host can serve the next
  // run.
  dropRun();
  useHost(browser);
  host().events.on(HostEvent.Hidden, current);
  // Set before the event, as the host reads it to tell hidden from shown.
  page.hidden = true;
  page.dispatchEvent(new Event('visibilitychange'));
  expect([former.mock.calls.length, current.mock.calls.length]).toEqual([0, 1]);
});
