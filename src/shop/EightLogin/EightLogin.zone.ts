import { loginDays } from '@zone/core/loginDays';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';
import { CS_10141, SC_10140, SC_10142 } from './EightLogin.messages';

const LAST_DAY = 8;

const claimed = playerState(() => new Set<number>());

export default (zone: Zone): void => {
  zone.onDay((player) => {
    player.send(SC_10140, { loginDays: loginDays(player).days, dayList: [...claimed(player)] });
  });
  zone.on(CS_10141, (player, { day }) => {
    player.send(SC_10142, { result: claim(player, day), rewardDay: day });
  });
};

function claim(player: Player, day: number): boolean {
  const { days } = loginDays(player);
  const gift = table('B_115')[day];
  if (!gift || day > days || days > LAST_DAY || claimed(player).has(day)) return false;
  claimed(player).add(day);
  award(player, gift.gk);
  return true;
}
