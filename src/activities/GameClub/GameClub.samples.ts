/*
 * Samples of the club's window: opened plainly, and opened at the circle page.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

const { game_club, game_club_circle } = UIConstEnum;

export default {
  GameClubEntry: { id: game_club },
  'GameClubEntry.circle': { id: game_club, data: game_club_circle },
} satisfies Samples;
