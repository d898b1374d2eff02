export * from './tooltips/gift.layout';
export * from './tooltips/sections.layout';
export * from './tooltips/tooltips.layout';
