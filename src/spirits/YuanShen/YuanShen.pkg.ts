export * from './slots/slots.layout';
export * from './star/star.layout';
