export * from './hatch.layout';
export * from './points.layout';
export * from './reveal.layout';
