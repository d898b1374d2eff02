/*
 * Checks both time limits of `fetchedFiles` against stubbed browser globals: ten seconds for a
 * picture decoded ahead, forty seconds of silence for a download. The stubs go after each test.
 */
import { pass } from '@test/pass';
import { afterEach, expect, test, vi } from 'vitest';
import { fetchedFiles } from './fetchedFiles';

const SECOND = 1000;

afterEach(() => vi.unstubAllGlobals());

test('a picture that the page began to decode and never ends is fetched once more', async () => {
  const address = 'https://game.example/assets/login.webp';
  vi.stubGlobal('document', { querySelector: () => null, baseURI: 'https://game.example/' });
  vi.stubGlobal('decodedAhead', new Map([[address, new Promise(() => {})]]));
  vi.stubGlobal('fetch', async (file: string) => new Response(file));
  // The stubbed reply holds the address it was fetched from, so the picture's value proves that a
  // request was made.
  vi.stubGlobal('createImageBitmap', (blob: Blob) => blob.text());
  const picture = fetchedFiles('assets/', () => {}).image?.('login.webp');
  await pass(10 * SECOND);
  expect(await picture).toBe(address);
});

test('a file may come slowly, and is given up once nothing more of it comes', async () => {
  let line: ReadableStreamDefaultController<Uint8Array> | undefined;
  vi.stubGlobal('document', { querySelector: () => null, baseURI: 'https://game.example/' });
  vi.stubGlobal('fetch', async (_: string, { signal }: { signal: AbortSignal }) => {
    const body = new ReadableStream<Uint8Array>({
      start(controller) {
        line = controller;
        signal.addEventListener('abort', () => controller.error(signal.reason));
      },
    });
    return new Response(body);
  });
  const lost = vi.fn();
  const file = fetchedFiles('assets/', lost).json('table.json');
  // The rejection comes during a wait below, before anything expects it, and would count as
  // unhandled without this.
  file.catch(() => {});
  // Each chunk restarts the 40 seconds, so gaps of 30 are survived.
  for (const bytes of ['[', '1', ',']) {
    await pass(30 * SECOND);
    line?.enqueue(new TextEncoder().encode(bytes));
  }
  // 30 seconds after the last byte it still waits; 20 more make 50, past the limit.
  await pass(30 * SECOND);
  expect(lost).not.toHaveBeenCalled();
  await pass(20 * SECOND);
  await expect(file).rejects.toThrow('aborted');
  expect(lost).toHaveBeenCalledOnce();
});
