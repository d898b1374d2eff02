export * from './arena.layout';
export * from './lists.layout';
export * from './result.layout';
