export * from './page.layout';
export * from './popups.layout';
