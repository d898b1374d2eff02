export * from './attributes.layout';
export * from './equipment.layout';
export * from './masters.layout';
