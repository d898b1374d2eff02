export * from './challenge.layout';
export * from './lists.layout';
export * from './room.layout';
export * from './search.layout';
