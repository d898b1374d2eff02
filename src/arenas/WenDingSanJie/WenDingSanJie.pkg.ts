export * from './lists.layout';
export * from './match.layout';
export * from './signUp.layout';
