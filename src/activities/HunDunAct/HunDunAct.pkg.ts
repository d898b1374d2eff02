export * from './hub.layout';
export * from './offers/offers.layout';
export * from './ranks.layout';
export * from './recruit/recruit.layout';
export * from './trial/trial.layout';
