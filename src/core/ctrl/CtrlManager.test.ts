/*
 * Runs the registry's controllers through the manager and checks their order, their independence
 * of one another's failures and their subscriptions. The decorators note the classes once, as the
 * module loads, while `dropRun` and `initCtrl` give each test new instances and a newly filled
 * registry. The samples are decorated in the reverse of their registry order, so the order of
 * loading can't pass for the right one.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { GameWorld } from '@/core/GameWorld';
import { dropRun } from '@/layer/run';
import { NProtoNum } from '@/protocol/NProtoNum';
import { CtrlBase } from './CtrlBase';
import { CtrlManager } from './CtrlManager';
import { controller } from './controller';
import { Requests, SendResult } from './Requests';

@controller
class NiuDanCtrl extends CtrlBase {
  heard = 0;

  override reqDataBeforeEnter(): void {
    this.sendSocket(NProtoNum.CS_103);
  }

  /**
   * `regNetLit` finds this method by its name and subscribes it under 104.
   */
  SC_104(): void {
    this.heard++;
  }
}

/**
 * Fails between the other two, so that one of them still has to be called after it.
 */
@controller
class YaoLingCtrl extends CtrlBase {
  override reqDataBeforeEnter(): void {
    throw new Error('broken');
  }
}

@controller
class XianYuanCtrl extends CtrlBase {
  override reqDataBeforeEnter(): void {
    this.sendSocket(NProtoNum.CS_107);
  }
}

beforeEach(() => {
  dropRun();
  CtrlManager.instance.initCtrl();
});

it('calls the controllers that exist in the order of the registry, whichever fails', () => {
  const sent: number[] = [];
  const log = vi.spyOn(console, 'error').mockReturnValue();
  Requests.gInst().channel = {
    send(id) {
      sent.push(id);
      return SendResult.Sent;
    },
  };
  const called: string[] = [];
  CtrlManager.instance.callEach((ctrl) => {
    called.push(ctrl.constructor.name);
    ctrl.reqDataBeforeEnter();
  });
  const samples = [XianYuanCtrl.name, YaoLingCtrl.name, NiuDanCtrl.name];
  expect(called.filter((name) => samples.includes(name))).toEqual(samples);
  expect(sent).toEqual([NProtoNum.CS_107, NProtoNum.CS_103]);
  expect(log).toHaveBeenCalledOnce();
  log.mockRestore();
});

it('subscribes a method once, however many logins there are', () => {
  CtrlManager.instance.callEach((ctrl) => ctrl.regNetLit());
  // A second login: `heard` would be 2 if this subscribed the same method again.
  CtrlManager.instance.callEach((ctrl) => ctrl.regNetLit());
  GameWorld.control.notify(NProtoNum.SC_104);
  expect(NiuDanCtrl.gInst().heard).toBe(1);
});

it('drops requests while there is no channel', () => {
  // The new run's `channel` is null, which `send` turns into `Dropped`.
  expect(NiuDanCtrl.gInst().sendSocket(NProtoNum.CS_103)).toBe(SendResult.Dropped);
});

it('refuses a controller without a place in the registry', () => {
  class StrayCtrl extends CtrlBase {}
  expect(() => controller(StrayCtrl)).toThrow('StrayCtrl');
});
