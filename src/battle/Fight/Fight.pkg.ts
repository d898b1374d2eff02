export * from './banners.layout';
export * from './field.layout';
export * from './floats.layout';
export * from './foot.layout';
export * from './role.layout';
export * from './scene.layout';
export * from './top.layout';
