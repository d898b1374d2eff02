export * from './battle.layout';
export * from './lobby.layout';
export * from './people.layout';
export * from './rain.layout';
export * from './ranks.layout';
export * from './support.layout';
export * from './team.layout';
