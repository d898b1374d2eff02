export * from './containers/containers.layout';
