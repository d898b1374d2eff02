/*
 * Answers the camp battle's requests in the zone: the present stage, signing up and the
 * spectators' phrases. The handlers keep nothing themselves; entrants are held per zone, and the
 * stage is read anew for each request.
 */
import { numberIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { NProtoNum } from '@/protocol/NProtoNum';
import { CS_31675, SC_31652, SC_31668, SC_31676 } from './CampBattle.messages';
import { EStatus } from './CampBattleConst';
import { campOf, entrants } from './camps.zone';
import { Constant } from './constants';
import { signCampOf, stageOf, statusOf } from './stages.zone';

const SIGN_UP_OVER = 31_651;

export default (zone: Zone): void => {
  zone.on(NProtoNum.CS_31667, (player) => {
    player.send(SC_31668, { signCamp: signCampOf(player), stage: stageOf(zone) });
  });
  zone.on(NProtoNum.CS_31651, (player) => {
    const camp = campOf(player);
    if (statusOf(zone) !== EStatus.signUpIng) {
      player.refuse(SIGN_UP_OVER);
      return;
    }
    // Signing up twice keeps the first entry; a new one would set wins, losses and points back to
    // zero.
    if (!entrants(zone).has(player)) entrants(zone).set(player, { camp, wins: 0, losses: 0, points: 0 });
    player.send(SC_31652, { camp });
  });
  // Others read it: nobody says anything of his own.
  zone.on(CS_31675, (player, { msg }) => {
    // Without the row the list is empty, and nothing is passed on.
    const phrases = table('shuoming_603')[numberIn(Constant.Phrases)]?.neirong.split('、') ?? [];
    if (phrases.includes(msg)) zone.tellAll(SC_31676, { hid: player.id, msg });
  });
};
