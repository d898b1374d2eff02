export * from './growth/growth.layout';
