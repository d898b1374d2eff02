import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { PlayerInfo } from './WanJieBaZhu.messages';

const NOBODY = 0;

type Person = Pick<PlayerInfo, 'hid' | 'icon' | 'frame' | 'level' | 'zoneid'>;

/** A head whose tap opens the player's card, or a free place. */
export function showPerson(head: HeadCom, person: Person | undefined): void {
  if (!person) head.setIcon(NOBODY);
  else {
    const { hid: playerId, zoneid: zoneId, icon, frame, level } = person;
    head.setData(icon, frame, level, { playerId, zoneId });
  }
}
