export * from './catch.layout';
export * from './hub.layout';
export * from './popUps.layout';
