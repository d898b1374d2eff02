export * from './cards.layout';
export * from './lines.layout';
export * from './screen.layout';
