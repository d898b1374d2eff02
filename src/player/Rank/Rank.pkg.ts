export * from './boards.layout';
export * from './detail.layout';
export * from './rewards.layout';
