/*
 * Links a chaos pet to a core pet and undoes the link for a price. The link is kept on both pets,
 * each holding the other's id and 0 meaning none, so both sides have to change together.
 */
import type { Player } from '@zone/Player';
import { goodsIn } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import type { Of } from '@/protocol/message';
import { CS_10001, CS_10003, SC_10000, SC_10002, SC_10004 } from '../YiShou/YiShou.messages';
import { isChaosPet, kindOf, petsOf, tellStrength } from '../YiShou/YiShou.zone';
import { Constant } from './constants';

export default (zone: Zone): void => {
  zone.on(CS_10001, link);
  zone.on(CS_10003, unlink);
};

function link(player: Player, { fromGuid, targetGuid }: Of<typeof CS_10001>): void {
  const [pet, partner] = [petsOf(player).get(fromGuid), petsOf(player).get(targetGuid)];
  // Both must be free, or a third pet would be left pointing at one of them. A request that fails
  // here gets no answer.
  if (!pet || !partner || pet.linkGuid || partner.linkGuid) return;
  if (!isChaosPet(pet) || !kindOf(partner).hexin) return;
  pet.linkGuid = targetGuid;
  partner.linkGuid = fromGuid;
  tellStrength(player, [partner]);
  player.send(SC_10002, { fromGuid, targetGuid });
}

function unlink(player: Player, { fromGuid }: Of<typeof CS_10003>): void {
  const pet = petsOf(player).get(fromGuid);
  const partner = pet && petsOf(player).get(pet.linkGuid);
  // Without a link linkGuid is 0, which finds no partner. The request must name the chaos pet, as
  // the named one loses its growth.
  if (!partner || !isChaosPet(pet)) return;
  // Charged after the other checks and before any change: a request that fails costs nothing, and
  // without the price the link stays.
  if (!player.charge(goodsIn(Constant.UnlinkPrice))) return;
  Object.assign(pet, { level: 1, stageLevel: 0, star: kindOf(pet).star, linkGuid: 0 });
  partner.linkGuid = 0;
  player.send(SC_10004, { fromGuid });
  tellStrength(player, [pet]);
  // SC_10004 carries just the id, so the level, stage and stars set back above travel in this
  // message.
  player.send(SC_10000, { generalBagData: [pet] });
}
