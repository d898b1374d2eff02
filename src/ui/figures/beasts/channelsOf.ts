/*
 * Fits the shared channel table to one rig: roles become its own bones, strengths and delays are
 * corrected, and targets it has no bone for drop out. `beastFigure` hands the result to `poseAt`.
 */
import type { Channels, Target } from '../poseAt';
import { type BodyValue, CHANNELS } from './channels';
import type { Rig } from './Rig';

/** The height of a beast for which lengths are given. */
const FULL_HEIGHT = 320;
const LENGTHS: ReadonlySet<BodyValue> = new Set(['x', 'y', 'step', 'lift']);

/** What the values of a movement do to the bones of this beast. */
export function channelsOf(rig: Rig): Channels<BodyValue> {
  const bones = new Set([
    'ground',
    'air',
    'weight',
    'figure',
    'shadow',
    'legs',
    ...rig.parts.map(({ bone }) => bone),
  ]);
  // Without a stride of its own, an origin 160 down gives 0.5; beyond 320 it stays 1.
  const stride = rig.stride ?? Math.min(1, rig.origin[1] / FULL_HEIGHT);
  const tuned = (channel: string, [role, value, factor = 1, delay]: Target<BodyValue>): Target<BodyValue> => {
    const bone = rig.roles?.[role] ?? role;
    // Corrections are looked up under the replaced bone name, not the role.
    const { times = 1, lag = delay } = rig.bones?.[bone] ?? {};
    const share = value === 'rotation' ? times : LENGTHS.has(value) ? stride : 1;
    return [bone, value, factor * share * (rig.times?.[channel as keyof typeof CHANNELS] ?? 1), lag];
  };
  // An extra that belongs to the body must not fade with `gone`.
  const channels: Channels<BodyValue> = rig.extra === 'held' ? { ...CHANNELS, gone: [] } : CHANNELS;
  return Object.fromEntries(
    Object.entries(channels).map(([channel, targets]) => [
      channel,
      targets.map((target) => tuned(channel, target)).filter(([bone]) => bones.has(bone)),
    ]),
  );
}
