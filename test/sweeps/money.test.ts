/*
 * Records the latest lit state given for each dot, then empties and refills the player's purse.
 * After each change the client first settles by itself, and then the zone tells its state again. A
 * dot that changes only at that second telling had not followed the money.
 */
import { purseOf } from '@zone/purse';
import { expect, test, vi } from 'vitest';
import { DemonSpiritStruct } from '@/growth/YaoLing/YaoLing.messages';
import { spiritsOf } from '@/growth/YaoLing/YaoLing.zone';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import type { ReddotKey } from '@/ui/framework/reddot/ReddotVo';
import { startRichly } from './beginRichly';

const SPIRIT = 101;
const REST_SECONDS = 2;

test('dots follow the money that their prices take, before the server tells anything anew', async () => {
  const game = await startRichly();
  const { player, zone } = game;
  spiritsOf(player).set(SPIRIT, DemonSpiritStruct.create({ id: SPIRIT, star: 1 }));
  /** By itself, whatever lights a dot from below. */
  const told = new Map<ReddotKey, boolean>();
  const { setValue } = ReddotMgr.gInst();
  vi.spyOn(ReddotMgr.gInst(), 'setValue').mockImplementation(function (this: ReddotMgr, key, value) {
    // A function is evaluated for the record only; the real method still gets it as it came.
    told.set(key, Boolean(typeof value === 'function' ? value() : value));
    setValue.call(this, key, value);
  });
  const tellAnew = async () => {
    await game.wait(REST_SECONDS);
    const before = new Map(told);
    zone.welcome(player);
    await game.wait(REST_SECONDS);
    return [...told].filter(([key, isLit]) => before.get(key) !== isLit).map(([key]) => key);
  };
  // This result is ignored: the call fills `told`, as a key first seen after the welcome would
  // count as changed.
  await tellAnew();
  const purse = [...purseOf(player)];
  player.charge(purse.map(([currency, amount]) => [currency, 0, amount]));
  expect(await tellAnew()).toEqual([]);
  player.grant(purse.map(([currency]) => [currency, 0, 3_000_000]));
  expect(await tellAnew()).toEqual([]);
});
