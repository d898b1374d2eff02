/*
 * Drives the three request methods of `Http` against a host in memory whose `request` is a mock,
 * so no network is touched. `answer` installs that host with one prepared reply or error and must
 * run before the request. The cases pin which callback a reply reaches, how fields are encoded and
 * where an exception of a callback ends up.
 */
import { expect, test, vi } from 'vitest';
import { useHost } from '@/layer/host/currentHost';
import type { HttpReply } from '@/layer/host/Host';
import { memoryHost } from '@/layer/host/memoryHost';
import { Http } from './Http';

const ADDRESS = 'https://server.test/list?pf=a&token=secret';
/**
 * Promise callbacks that are already queued run before `setImmediate` fires, so the chain inside
 * `send` is through by then.
 */
const settled = () => new Promise((resolve) => setImmediate(resolve));

function answer(reply: Partial<HttpReply> | Error) {
  const request = vi.fn(async () => {
    if (reply instanceof Error) throw reply;
    return { status: 200, statusText: 'OK', text: '', ...reply };
  });
  useHost(memoryHost({ request }));
  return request;
}

/**
 * The message carries the full address, so the check for "secret" covers the logged error text as
 * well as the logged address.
 */
const offline = new Error(`No way to ${ADDRESS}`);

// The four lists of a row are what reaches `Get_pro`'s reply, `Get_pro`'s failure, `Get` and
// `Post`, in this order.
test.each([
  ['JSON', { text: '{"a":1}' }, [[{ a: 1 }], [], ['{"a":1}'], [{ a: 1 }]]],
  ['plain text', { text: 'hello' }, [[], ['Failed to parse response.'], ['hello'], []]],
  ['a refusal', { status: 404, statusText: 'Not Found', text: '{}' }, [[], ['Not Found'], [], []]],
  ['a dead line', offline, [[], [offline], [], []]],
])('%s calls back where it should, once', async (_what, reply, [parsed, failed, text, posted]) => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  answer(reply);
  const seen: unknown[][] = [[], [], [], []];
  const into = (index: number) => (value: unknown) => seen[index]?.push(value);
  Http.Get_pro(ADDRESS, into(0), into(1));
  Http.Get(ADDRESS, into(2));
  Http.Post(ADDRESS, null, into(3));
  await settled();
  expect(seen).toEqual([parsed, failed, text, posted]);
  expect(JSON.stringify(log.mock.calls)).not.toContain('secret');
});

test('a post carries its fields as a form', async () => {
  const request = answer({ text: '{}' });
  Http.Post('https://server.test/', { a: 1, b: 'x y', c: '1&d=2' }, () => {});
  expect(request).toHaveBeenCalledWith({
    method: 'POST',
    address: 'https://server.test/',
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    body: 'a=1&b=x%20y&c=1%26d%3D2',
    limitMs: 15_000,
  });
});

test('a callback that fails is logged, and is no failure of the request', async () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  const onFailure = vi.fn();
  answer({ text: '{}' });
  const broken = new Error('broken');
  Http.Get_pro(
    ADDRESS,
    () => {
      // `send` passes both handlers to one `then`, so this error skips `onFailure` and lands in
      // the `catch` behind it.
      throw broken;
    },
    onFailure,
  );
  await settled();
  expect(onFailure).not.toHaveBeenCalled();
  expect(log).toHaveBeenCalledWith(broken);
});
