export * from './board.layout';
export * from './panels.layout';
