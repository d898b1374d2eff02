export * from './lists.layout';
export * from './main.layout';
