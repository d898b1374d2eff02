export * from './board.layout';
export * from './progress.layout';
export * from './send.layout';
