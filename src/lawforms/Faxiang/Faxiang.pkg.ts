export * from './board.layout';
export * from './list.layout';
export * from './raising.layout';
export * from './runes.layout';
export * from './success.layout';
