export * from './pass/pass.layout';
