export * from './lists.layout';
export * from './map.layout';
export * from './result.layout';
export * from './territory.layout';
