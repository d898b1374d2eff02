export * from '../ZhuangBan/ZhuangBan.layout';
export * from './dialogs.layout';
export * from './page.layout';
