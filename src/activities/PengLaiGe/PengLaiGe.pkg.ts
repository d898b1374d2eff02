export * from './exchange.layout';
export * from './popUps.layout';
export * from './seek.layout';
export * from './targets.layout';
export * from './tower.layout';
