export { column, foot, middle, row } from './arrange';
export { layout, type Pair, type Part } from './layout';
export * from './parts';
