export { column, row } from './arrange';
export { layout } from './layout';
export * from './parts';
