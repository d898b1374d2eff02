export * from './main.layout';
export * from './popUps.layout';
