export * from './jades.layout';
export * from './main.layout';
export * from './pages.layout';
export * from './success.layout';
