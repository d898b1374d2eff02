export { ComSiXiangTaItem0 as ComYaoLingMiJingItem0 } from '@/mainline/SiXiangTa/gifts.layout';
export * from './fights.layout';
export * from './prizes.layout';
export * from './realms.layout';
