export * from './change/change.layout';
export { ChildYuanShen, YuanShenGrid1, YuanShenView } from './library/library.layout';
export * from './refining/refining.layout';
export * from './resonance/resonance.layout';
export * from './slots/slots.layout';
export * from './star/star.layout';
