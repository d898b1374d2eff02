export * from './hub.layout';
export * from './offers.layout';
export * from './sevenDays.layout';
export * from './treasures.layout';
