export * from './challenge.layout';
export * from './figure.layout';
export * from './idle.layout';
export * from './prompts.layout';
export * from './statistics.layout';
export * from './won.layout';
