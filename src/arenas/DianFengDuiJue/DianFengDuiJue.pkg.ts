export * from './hall.layout';
export * from './lists.layout';
export * from './match.layout';
export * from './tiers.layout';
