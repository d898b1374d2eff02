export * from './formation.layout';
export * from './picks.layout';
export * from './rewards.layout';
export * from './road.layout';
export * from './settlement.layout';
export * from './war.layout';
