export * from './hall.layout';
export * from './info.layout';
export * from './joining.layout';
export * from './popups.layout';
