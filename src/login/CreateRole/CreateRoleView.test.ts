/*
 * Plays the role creation in a started game: once the countdown up to the automatic entry, once
 * the place of the figure at two screen heights.
 */
import { find } from '@test/harness/find';
import { startGame } from '@test/harness/Game';
import { expect, test, vi } from 'vitest';
import { UIRoot } from '@/layer/stage/UIRoot';
import type { UIComponent } from '@/layer/tree/UIComponent';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LoginCtrl } from '../Login/LoginCtrl';

test('who does not choose enters in time, and every look at a figure gives more of it', async () => {
  const game = await startGame();
  // Keeps the request from being sent. The screen closes all the same, because it doesn't wait for
  // an answer.
  const create = vi.spyOn(LoginCtrl.gInst(), 'CS_105').mockReturnValue();
  await game.open(UIConstEnum.create_role);
  expect(game.read('CreateRoleView.labTime')).toBe('29秒后自动进入');
  // Of 29 seconds 4 are left; the tap winds them up to 30, 28 more leave 2, and the last wait
  // passes zero.
  await game.wait(25);
  await game.tap('CreateRoleView.head1');
  await game.wait(28);
  expect(game.sees('CreateRoleView')).toBe(true);
  await game.wait(3);
  expect(create.mock.calls).toEqual([[2]]);
  expect(game.sees('CreateRoleView')).toBe(false);
});

test('the figure stands on its lotus, on tall phones too', async () => {
  const game = await startGame();
  const places = [];
  for (const height of [1280, 1560]) {
    UIRoot.gInst().resize(720, height);
    await game.open(UIConstEnum.create_role);
    const screen = find('CreateRoleView') as UIComponent;
    const [figure, lotus] = ['roleComp', 'base'].map((name) => screen.getChild(name)?.y ?? 0);
    places.push(Number(figure) - Number(lotus));
  }
  // The table puts the figure at 836 and the layout its stand at 702, so 134 lie between them
  // however far both move down.
  expect(places).toEqual([134, 134]);
});
