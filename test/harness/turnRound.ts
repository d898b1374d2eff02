import type { Socket } from '@/layer/host/Socket';
import { unframe } from '@/protocol/frame';
import { NProtoNum } from '@/protocol/NProtoNum';
import { grouped } from '@/tables/grouped';

/** What the protocol promises: the role and new pets are told before what concerns them. */
const FIRST = [NProtoNum.SC_108, NProtoNum.SC_508];
/** After it, nothing about the role is missing. */
const LAST = NProtoNum.SC_104;

/** Numbers of the same ten tell of the same thing. */
const tenOf = (id: NProtoNum) => Math.floor(id / 10);

/**
 * From now on the zone tells each answer, and all that a login brings, in the opposite order. Only of the same thing
 * the latest word stays the last one.
 */
export function turnRound(zonesEnd: Socket): void {
  const { onmessage } = zonesEnd;
  const send = zonesEnd.send.bind(zonesEnd);
  zonesEnd.onmessage = (request) => {
    const answer: Uint8Array[] = [];
    zonesEnd.send = (bytes) => answer.push(bytes);
    onmessage?.(request);
    zonesEnd.send = send;
    const things = [...grouped(answer, (bytes) => tenOf(unframe(bytes).id)).values()];
    for (const bytes of things
      .reverse()
      .flat()
      .sort((a, b) => turnOf(a) - turnOf(b)))
      send(bytes);
  };
}

function turnOf(bytes: Uint8Array): number {
  const { id } = unframe(bytes);
  return Number(id === LAST) - Number(FIRST.includes(id));
}
