export * from './gifts.layout';
export * from './hub.layout';
export * from './pages.layout';
export * from './resonance.layout';
export * from './result.layout';
export * from './talents.layout';
