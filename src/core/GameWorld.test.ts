/*
 * Checks how the world scales the screen, which screen it enters with, that its battle scene is
 * made once, and how it counts time in the background. Small classes registered here under the
 * names the world uses let the tests count scenes and watch the captain's calls. Before each test
 * the tables are set, then ViewMgr.open is replaced by a recorder, and last the world is
 * initialised.
 */
import { pass } from '@test/pass';
import { startPopUps } from '@test/startPopUps';
import { beforeEach, expect, test, vi } from 'vitest';
import { registered } from '@/layer/classes';
import { host } from '@/layer/host/currentHost';
import { HostEvent } from '@/layer/host/Host';
import { Singleton } from '@/layer/run';
import { UIRoot } from '@/layer/stage/UIRoot';
import { TouchInput } from '@/layer/touch/TouchInput';
import { UIComponent } from '@/layer/tree/UIComponent';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { MsgType } from './events/MsgType';
import { GameWorld } from './GameWorld';
import { RoleCtrl } from './role/RoleCtrl';
import { RoleInfo } from './role/RoleInfo';
import { GlobalCtrl } from './server/GlobalCtrl';

/**
 * Put into the table as the limit: stage 1010 still leads to the main line, and 1011 is the first
 * to lead to the city.
 */
const LAST_STAGE = 1010;
const MINUTE = 60_000;

@registered
class FightSkin extends UIComponent {
  /**
   * Static, so it carries over from test to test; compare it with an earlier reading and not with
   * a fixed number.
   */
  static made = 0;

  static createInstance(): FightSkin {
    FightSkin.made++;
    return new FightSkin();
  }

  initFight(): void {
    // Wider than the 720 of the design, so a centred scene starts at (720 - 920) / 2 = -100, the x
    // expected below.
    this.setSize(920, 1280);
  }
}

@registered
class XianMoZhiZhanVo extends Singleton {
  isCaptain = false;

  isCaptainForMe(): boolean {
    return this.isCaptain;
  }
}

@registered
class XianMoZhiZhanCtrl extends Singleton {
  CG31641 = vi.fn();
}

const { main_bottom, main_city, MainLineChallenge } = UIConstEnum;
let world: GameWorld;
let opened: unknown[];

beforeEach(async () => {
  await startPopUps({ xtcs_206: [{ id: 101206, num: LAST_STAGE }] });
  opened = [];
  // push returns the new length, so the mock records the id and answers true in one step.
  vi.spyOn(ViewMgr.gInst(), 'open').mockImplementation((id) => opened.push(id) > 0);
  world = GameWorld.instance;
  world.initWorld();
});

// The larger of width / 720 and height / 1280 wins: 1080 by 1280 gives 1.5 against 1, and 720 by
// 1600 gives 1 against 1.25.
test.each([
  [1080, 1280, 1.5],
  [720, 1600, 1.25],
  [1080, 1920, 1.5],
])('a root of %i by %i is %f times the design', (width, height, scale) => {
  UIRoot.gInst().resize(width, height);
  expect(world.reverseUiScale).toBe(scale);
});

test.each([
  [undefined, MainLineChallenge],
  [LAST_STAGE, MainLineChallenge],
  [LAST_STAGE + 1, main_city],
])('stage %s leads to screen %i', async (guanqia, screen) => {
  // The undefined case leaves the role data untouched, to cover entering without a stage.
  if (guanqia) RoleCtrl.gInst().roleData = Object.assign(new RoleInfo(), { guanqia });
  world.enterGame();
  await pass();
  expect(opened).toEqual([main_bottom, screen]);
  expect(GlobalCtrl.gInst().sysId).toBe(screen);
});

test('who enters again finds the same battle scene, and a finger makes one splash', async () => {
  const before = FightSkin.made;
  world.enterGame();
  world.enterGame();
  await pass();
  expect(FightSkin.made).toBe(before + 1);
  expect([world.battleview?.parent, world.battleview?.x]).toEqual([ViewMgr.gInst().battleLayer, -100]);
  const touched = vi.fn();
  GameWorld.control.on(MsgType.click_screen, touched);
  TouchInput.gInst().begin(1, 5, 5);
  expect(touched).toHaveBeenCalledOnce();
});

test('the time in the background is counted, and a captain’s team hears of it once he plays', async () => {
  const { CG31641: tell } = XianMoZhiZhanCtrl.gInst();
  XianMoZhiZhanVo.gInst().isCaptain = true;
  host().events.emit(HostEvent.Hidden);
  // Before enterGame the captain's team is told nothing, though the game was hidden.
  expect(tell).not.toHaveBeenCalled();
  world.enterGame();
  host().events.emit(HostEvent.Hidden);
  await pass(MINUTE);
  host().events.emit(HostEvent.Shown);
  expect(tell.mock.calls).toEqual([[1], [0]]);
  // The count is in seconds, so a minute gives 60.
  expect(world.backGroungTime).toBe(60);
  world.backGroungTime = 0;
  expect(world.backGroungTime).toBe(0);

  host().events.emit(HostEvent.Hidden);
  await pass(MINUTE);
  // A reset while still hidden starts the count anew: of the two minutes only the second remains,
  // 60 and not 120.
  world.backGroungTime = 0;
  await pass(MINUTE);
  host().events.emit(HostEvent.Shown);
  expect(world.backGroungTime).toBe(60);
});
