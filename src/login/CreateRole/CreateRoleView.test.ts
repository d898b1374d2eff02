import { startGame } from '@test/harness/Game';
import { expect, test, vi } from 'vitest';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LoginCtrl } from '../Login/LoginCtrl';

test('who does not choose enters in time, and every look at a figure gives more of it', async () => {
  const game = await startGame();
  const create = vi.spyOn(LoginCtrl.gInst(), 'CS_105').mockReturnValue();
  await game.open(UIConstEnum.create_role);
  expect(game.read('CreateRoleView.labTime')).toBe('29秒后自动进入');
  await game.wait(25);
  await game.tap('CreateRoleView.head1');
  await game.wait(28);
  expect(game.sees('CreateRoleView')).toBe(true);
  await game.wait(3);
  expect(create.mock.calls).toEqual([[2]]);
  expect(game.sees('CreateRoleView')).toBe(false);
});
