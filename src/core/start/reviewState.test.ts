/*
 * Checks which bundle versions and which review state come out of a server reply, and how often a
 * failing request is repeated. `answer` puts a host with a scripted request in place before each
 * call.
 */
import { pass } from '@test/pass';
import { expect, test, vi } from 'vitest';
import { useHost } from '@/layer/host/currentHost';
import type { HttpReply } from '@/layer/host/Host';
import { memoryHost } from '@/layer/host/memoryHost';
import { LoginParams } from './LoginParams';
import { askBundleVersions } from './reviewState';

/**
 * The two differ, so the result shows which of them was read.
 */
const VERSIONS = { codeVersion: '{"icon":"7"}', versionNum: '{"icon":"6"}' };

/**
 * Returns the mock, so that a test can count the requests.
 */
function answer(request: () => Promise<HttpReply>, params: object) {
  const asked = vi.fn(request);
  useHost(memoryHost({ request: asked }));
  Object.assign(LoginParams.gInst(), params);
  return asked;
}

// The columns after the title are `envVersion`, `platformName`, the reply's data, the expected
// versions and the expected `audit_state`. A released build sets the state back to 0 although
// `bring` is 1; another platform returns before that and keeps the 1.
test.each([
  ['a build for tests', 'develop', 'wechat_kova', { bring: 1, ...VERSIONS }, { icon: '7' }, 1],
  ['a released build', 'release', 'wechat_kova', { bring: 1, ...VERSIONS }, { icon: '6' }, 0],
  ['another platform', 'release', 'other', { bring: 1, ...VERSIONS }, {}, 1],
  ['no versions', 'develop', 'bytedance_kova', { codeVersion: '0' }, {}, 0],
  ['broken versions', 'develop', 'bytedance_kova', { codeVersion: '{"icon":' }, {}, 0],
  ['versions of a strange form', 'develop', 'bytedance_kova', { codeVersion: '{"icon":{"a":1}}' }, {}, 0],
  ['no data', 'develop', 'wechat_kova', null, {}, 0],
])('%s', async (_, envVersion, platformName, data, versions, review) => {
  const reply = { status: 200, statusText: 'OK', text: JSON.stringify({ data }) };
  answer(async () => reply, { envVersion, platformName });
  expect(Object.fromEntries(await askBundleVersions())).toEqual(versions);
  expect(LoginParams.gInst().audit_state).toBe(review);
});

test('without an answer the start goes on after three more requests', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  const asked = answer(() => Promise.reject(new Error('offline')), { platformName: 'wechat_kova' });
  const versions = askBundleVersions();
  // Requests go out at 0, 2000, 4000 and 6000 ms: three by 5900, and the fourth by 6100.
  await pass(5900);
  expect(asked).toHaveBeenCalledTimes(3);
  await pass(200);
  expect(asked).toHaveBeenCalledTimes(4);
  expect(await versions).toEqual(new Map());
});
