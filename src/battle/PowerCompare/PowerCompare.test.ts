/*
 * Checks the comparison in a started game. The first test sends powers of its own to get exact
 * rows; the second takes what the zone answers and watches one row change.
 */
import { startGame } from '@test/harness/Game';
import { expect, test } from 'vitest';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { EquipCtrl } from '@/player/Equip/EquipCtrl';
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
  // Equipment is missing on both sides and `fabao` on the rival's, and these must read 0. Here
  // `fabao` comes before `yishou` but is expected third, since the order of the rows comes from
  // the table and not from the message.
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

test('what the player has raised stands under its system', async () => {
  const game = await startGame();
  // A row reads like "300 异兽 100", and `parseInt` stops at the first space, which leaves the
  // player's own power.
  const ownPowers = () => game.get(PowerCompareView).list.children.map((row) => parseInt(game.read(row), 10));
  const compare = async () => {
    RoleCtrl.gInst().CS_2203({ playerBase: game.zone.players[2]?.card });
    await game.settle();
  };
  await compare();
  // Row 1 is equipment, the second entry of `SYSTEMS`.
  expect(ownPowers()[1]).toBe(0);
  EquipCtrl.gInst().CG357();
  await compare();
  expect(ownPowers()[1]).toBeGreaterThan(0);
});
