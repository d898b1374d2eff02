import type { Team } from '@zone/battle/Team';
import { DamageTrial } from '@zone/kit/DamageTrial';
import type { Player } from '@zone/Player';
import { periodStates, zoneState } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { formationOf, setFoe } from '@/battle/BuZhen/BuZhen.zone';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { enemyTeam } from '@/battle/Fight/Fight.zone';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { BEASTS } from './beasts';
import { trialAt } from './trialAt';

const { zzdssShiLian } = BuzhenType;
const MIDDLE_SEAT = 2;
/** A row of the table of notices. */
const SHARED_TRIAL = 4901;

/** The trial that counts: the next one takes its place once this one is paid, however late that is. */
export const latestTrial = zoneState(({ time }) => ({ begin: trialAt(time).begin, isPaid: false }));
export const trialState = periodStates(({ zone }) => latestTrial(zone).begin);

export const trial = new DamageTrial({
  system: UIConstEnum.zongzu_trial,
  mode: zzdssShiLian,
  notice: SHARED_TRIAL,
  state: trialState,
  beastFor: beastTeam,
  detailsOf: (damage, [best]) => ({ damage, change: damage > (best?.damage ?? 0) }),
});

export default (zone: Zone): void => {
  setFoe(zone, zzdssShiLian, beastFor);
};

/** It grows with the pets that challenge it. */
function beastFor(player: Player) {
  const { type } = trialAt(player.zone.time);
  const { ssmz: name, ssmodel: general } = table('zzsssl_217')[type];
  const seats = formationOf(player, zzdssShiLian).teamList[0]?.pointData ?? [];
  const level = Math.max(1, ...seats.map(({ feature }) => feature?.level ?? 1));
  const feature = { star: 1, level, skin: 0, skinStar: 0 };
  return { name, seed: type, level, beast: { position: MIDDLE_SEAT, general, generalOnlyKey: 0, feature } };
}

function beastTeam(player: Player): Team {
  const { type } = trialAt(player.zone.time);
  const { might = 1 } = BEASTS[type - 1] ?? {};
  const beast = enemyTeam(player, zzdssShiLian, type);
  return { ...beast, warriors: beast.warriors.map((one) => ({ ...one, attack: one.attack * might })) };
}
