/*
 * Prepares the sample of the comparison screen by asking the role controller for a made-up player,
 * whose looks and power are fixed here.
 */
import { NAMES } from '@test/madeUpPlayer';
import type { Samples } from '@test/samples';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { PlayerBaseStrut } from '@/protocol/structs';

const looks = { model: 1002, head: 2002, headIcon: 3002 };
const playerBase = PlayerBaseStrut.create({
  rid: 10_006,
  name: NAMES[0],
  level: 52,
  fight: 286_000,
  ...looks,
});

export default {
  PowerCompareView: { prepare: () => RoleCtrl.gInst().CS_2203({ playerBase }) },
} satisfies Samples;
