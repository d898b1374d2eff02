import { LoginParams } from '@/core/start/LoginParams';
import { type ChannelFamily, settings } from '@/core/start/settings';

/** Lets the login ask the family's server list; one that is not set leaves the address of the launch. */
export function useServerList(family: ChannelFamily | undefined): void {
  const address = family && settings().serverLists[family];
  if (address) LoginParams.gInst().serverHttpUrl = address;
}
