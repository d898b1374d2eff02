export * from './offers.layout';
export * from './pages.layout';
export * from './place.layout';
export * from './rings.layout';
