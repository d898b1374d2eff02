export * from './daily.layout';
export * from './growth.layout';
export * from './popUps.layout';
