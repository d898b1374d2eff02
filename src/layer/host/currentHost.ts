import { perRun, type RunMember } from '../run';
import { type Host, HostEvent } from './Host';
import { memoryHost } from './memoryHost';

class HostOfRun implements RunMember {
  host = memoryHost();

  endRun(): void {
    for (const event of Object.values(HostEvent)) this.host.events.clear(event);
  }
}

export function host(): Host {
  return perRun(HostOfRun).host;
}

/** Hands in the host of this run, before anything asks for it. */
export function useHost(host: Host): void {
  perRun(HostOfRun).host = host;
}
