export * from './loading/loading.layout';
export * from './notices/notices.layout';
export * from './parts.layout';
export * from './screen/login.layout';
export * from './zones/servers.layout';
