/*
 * Joins the gains of experience and of level into one list, in which an attribute id may occur
 * twice because nothing is summed here.
 */
import type { AttributeList } from '@/tables/attributeLists';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { Constant } from '../constants';
import { YuanShenCtrl } from '../YuanShenCtrl';

/** What the library gives by its experience, then by its level. */
export function libraryGains(): AttributeList {
  const { exp, level } = YuanShenCtrl.gInst();
  const { num, other } = rowIn(Config.xtcs_206, Constant.GainByExperience);
  // A part of a step gives nothing: with num 10, an exp of 25 makes 2 steps, and a value of 5
  // becomes 10.
  const steps = Math.floor(exp / num);
  return [
    ...other.map(([id = 0, value = 0]) => [id, value * steps] as const),
    ...(Config.ysdj_109[level]?.attr ?? []),
  ];
}
