export * from './entrance.layout';
export * from './feeding.layout';
export * from './popUps.layout';
export * from './trial.layout';
