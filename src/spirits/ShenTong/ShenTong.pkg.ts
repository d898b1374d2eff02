export * from './abilities.layout';
export * from './details.layout';
export * from './draws.layout';
export * from './star.layout';
export * from './success.layout';
