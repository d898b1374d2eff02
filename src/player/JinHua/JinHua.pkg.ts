export * from './evolution.layout';
export * from './popups.layout';
