export * from './betting.layout';
export * from './bracket.layout';
export * from './hall.layout';
export { MatchSides } from './match.layout';
export * from './packets.layout';
export * from './popups.layout';
