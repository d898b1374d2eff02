export * from './loading.layout';
export * from './login.layout';
export * from './notices.layout';
export * from './parts.layout';
export * from './servers.layout';
