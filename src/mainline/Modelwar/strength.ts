import { RoleCtrl } from '@/core/role/RoleCtrl';

/** Counts for who has none yet. */
const LEAST_POWER = 5000;

const power = () => RoleCtrl.gInst().getRoleInfo()?.totalStrendth || LEAST_POWER;

/** What an attack of the hero takes in all: a monster falls to the second one. */
export const heroDamage = () => Math.floor((power() / 120) * 1.33);

export const monsterHealth = () => Math.floor(power() / 48);
