export * from './bet.layout';
export * from './bracket.layout';
export * from './preliminaries.layout';
export * from './results.layout';
export * from './signUp.layout';
