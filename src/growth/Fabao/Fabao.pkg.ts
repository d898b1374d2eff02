export * from './details.layout';
export * from './growing.layout';
export { FabaoHead, FabaoItem, FabaoItemGro, FabaoMainView, FabaoTuView } from './list.layout';
export * from './places.layout';
export * from './success.layout';
