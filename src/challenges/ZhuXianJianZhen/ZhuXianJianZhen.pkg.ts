export * from './board.layout';
export * from './choices.layout';
export * from './merchant.layout';
export * from './overviews.layout';
