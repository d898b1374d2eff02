/*
 * Maps a notice's type to a chat channel, to a run across the screens, or, for types 3 and 5, to
 * both; other types give undefined.
 */
import { ChatChannel } from '@/core/enums/ChatChannel';

interface NoticePlaces {
  readonly channel?: ChatChannel;
  /** Above all screens. */
  readonly runsAcross?: true;
}

/** Where notices appear, by their type. */
export const NOTICE_PLACES: Readonly<Record<number, NoticePlaces>> = {
  1: { channel: ChatChannel.System },
  2: { runsAcross: true },
  3: { channel: ChatChannel.System, runsAcross: true },
  4: { channel: ChatChannel.World },
  5: { channel: ChatChannel.Gang, runsAcross: true },
};
