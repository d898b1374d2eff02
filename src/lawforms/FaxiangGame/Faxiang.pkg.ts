export * from './catch.layout';
export * from './hub.layout';
export * from './map/map.layout';
export * from './popUps.layout';
