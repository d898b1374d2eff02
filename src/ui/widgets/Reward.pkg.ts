export * from './levelup/levelup.layout';
export * from './rewards/rewards.layout';
