export * from './battles.layout';
export * from './boxes.layout';
export * from './map.layout';
export * from './preview.layout';
