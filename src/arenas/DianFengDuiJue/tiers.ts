/** A score counts small tiers in thousands, and stars. */
export const TIER = 1000;
export const FIRST_SCORE = TIER;

/** The realms of the ladder. Each has three steps, which are its small tiers. */
export const REALMS = ['金丹', '元婴', '化神', '金仙', '大罗'] as const;
export const STEPS = ['一重', '二重', '三重'] as const;

/** The small tiers, from 1 on. */
export const TIERS = REALMS.flatMap((realm, realmIndex) =>
  STEPS.map((step, stepIndex) => ({
    id: realmIndex * STEPS.length + stepIndex + 1,
    name: realm + step,
    realm: realmIndex + 1,
    step: stepIndex + 1,
  })),
);
