/*
 * Builds a zone ready for players by passing it to one setup function after another, which add
 * their parts to it. The core ones run in a fixed order, before those of the features.
 */
import { NProtoNum } from '@/protocol/NProtoNum';
import { settleStrangers } from './arenas/contestants';
import { serveActivities } from './core/activities';
import { settleNeighbours } from './core/neighbours';
import { servePayments } from './core/payments';
import { serveRole } from './core/role';
import { serveServer } from './core/server';
import { Turn, Zone, type ZoneFeature } from './Zone';

/**
 * Loaded eagerly, so that startZone can call their default exports at once, without waiting.
 */
const features = import.meta.glob<ZoneFeature>('/src/**/*.zone.ts', { eager: true, import: 'default' });

/** A fresh zone with all that the features add to it. The clock gives milliseconds. */
export function startZone(now?: () => number): Zone {
  const zone = new Zone(now);
  for (const serve of [
    serveServer,
    servePayments,
    serveRole,
    serveActivities,
    settleNeighbours,
    settleStrangers,
  ])
    serve(zone);
  for (const serve of Object.values(features)) serve(zone);
  zone.onEnter((player) => player.send(NProtoNum.SC_104), Turn.Complete);
  return zone;
}
