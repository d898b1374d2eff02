export * from './bracket.layout';
export * from './guess.layout';
export * from './hall.layout';
export * from './record.layout';
