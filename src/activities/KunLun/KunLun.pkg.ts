export { KunLunDayItem, KunLunDayView } from './gifts.layout';
export * from './pass.layout';
export * from './tasks.layout';
