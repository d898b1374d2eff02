export * from './book.layout';
export * from './main.layout';
export * from './popUps.layout';
