export * from './climb.layout';
export * from './pass.layout';
export * from './rewards.layout';
export * from './won.layout';
