import { startGame } from '@test/harness/Game';
import { expect, test } from 'vitest';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { SC_2204 } from '@/protocol/role.messages';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { PowerCompareView } from './PowerCompareView';

const { fabao, yishou } = UIConstEnum;

test('two players share the bar of a system as they share its power', async () => {
  const game = await startGame();
  const rival = game.zone.players[2]?.card;
  RoleCtrl.gInst().CS_2203({ playerBase: rival });
  await game.settle();
  expect(game.read('PowerCompareView.nameLb1')).toBe(rival?.name);
  const [myFight, targetFight] = [
    [
      { key: fabao, value: 40 },
      { key: yishou, value: 300 },
    ],
    [{ key: yishou, value: 100 }],
  ];
  game.player.send(SC_2204, { myFight, targetFight });
  await game.settle();
  const rows = game.get(PowerCompareView).list.children.slice(0, 3);
  const shown = rows.map((row) => game.read(row));
  expect(shown).toEqual(['300 异兽 100', '0 装备 0', '40 法宝 0']);
});
