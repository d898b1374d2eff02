/*
 * Checks that `init` copies the host's parameters over the defaults, adds `channel`, which the
 * class doesn't declare, and leaves unnamed settings at their defaults.
 */
import { expect, test } from 'vitest';
import { useHost } from '@/layer/host/currentHost';
import { memoryHost } from '@/layer/host/memoryHost';
import { LoginParams } from './LoginParams';

test('launch parameters replace defaults, and unknown ones become fields', () => {
  useHost(memoryHost({ params: { platformName: 'wechat', channel: 7 } }));
  const params = LoginParams.gInst();
  params.init();
  expect(params).toMatchObject({ platformName: 'wechat', channel: 7, isDebugModel: true, globalSpeed: 1.2 });
});
