export * from './challenge.layout';
export * from './gifts.layout';
export * from './helpers.layout';
export * from './stars.layout';
export * from './towers.layout';
