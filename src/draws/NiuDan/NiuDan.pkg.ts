export * from './machine.layout';
export * from './vouchers.layout';
