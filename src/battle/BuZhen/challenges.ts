/*
 * Maps a formation type to the request that starts its fight, built from the opening config.
 * Controllers fetched by findInstance are called with optional chaining, so a tap does nothing
 * when there is no such instance. Most entries pass on key, with 0 when the opening has none; a
 * few read agrs instead, whose shape depends on the type.
 */
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { findInstance } from '@/layer/classes';
import type { BuzhenMapConfig, HeldPlace } from './BuzhenMapConfig';
import { BuzhenType } from './BuzhenType';

/** What the fight button asks for. All other types just keep their formations until the server needs them. */
export const CHALLENGES: { readonly [Type in BuzhenType]?: (opening: BuzhenMapConfig) => void } = {
  [BuzhenType.MainStory]: () =>
    findInstance('MainLineGuajiCtrl')?.CG551(MainLineGuajiVo.gInst().getNextGuankaId()),
  [BuzhenType.TowerOfNine]: () => findInstance('DemonTowerCtrl')?.CS_901(),
  [BuzhenType.Arena]: () => findInstance('TiandiBangCtrl')?.CS_20203(),
  [BuzhenType.XiXingzhilu]: () => {
    // Stage 0 is sent when the vo has no instance or no stage to give.
    const stage = findInstance('XiXingZhiLuVo')?.getChallengeGuankaId() ?? 0;
    findInstance('XiXingZhiLuCtrl')?.CS20001(stage);
  },
  [BuzhenType.DailyTrial]: ({ key = 0 }) => findInstance('DailyTrialCtrl')?.CS_30403(key),
  [BuzhenType.Lingxiao]: ({ key = 0 }) => findInstance('LingXiaoCtrl')?.CS_30503(key),
  [BuzhenType.zzdtLieyao]: ({ key = 0 }) => findInstance('ZongzuLieYaoCtrl')?.CG30107(key),
  [BuzhenType.zhuoluzhizhan]: ({ key = 0 }) => findInstance('ZhuluzhizhanCtrl')?.CG30301(key),
  [BuzhenType.zhuXianJian]: ({ key = 0 }) => {
    const formation = findInstance('ZhuXianJianZhenCtrl');
    // During this event the request carries no key; otherwise the key goes along.
    if (formation?.isCeilsEvent) formation.CS_31005();
    else formation?.CS_31003(key);
  },
  [BuzhenType.qiecuo]: ({ key = 0 }) => RoleCtrl.gInst().CS_193(key),
  [BuzhenType.zzdssShiLian]: () => findInstance('ZongZuTrialCtrl')?.CS_21003(),
  [BuzhenType.zzLingDi]: ({ key = 0 }) => findInstance('ZongZuLinDiCtrl')?.CG21303(key),
  // The cast checks nothing: an opening of this type must bring a HeldPlace, or the destructuring
  // throws when agrs is undefined.
  [BuzhenType.sanhuang]: ({ agrs }) => {
    const { roomId, placeIndex, hid, select } = agrs as HeldPlace;
    findInstance('SanHuangCtrl')?.CS_10257(roomId, placeIndex, hid, select);
  },
  [BuzhenType.xiuluozhanchang]: ({ key = 0 }) => findInstance('XiuLuoZhanChangCtrl')?.CG31743(key, 0),
  [BuzhenType.hunduan_shilian]: () => findInstance('HunDunActCtrl')?.CS_23511(),
  // Here agrs is the bare number to send, not an object.
  [BuzhenType.sixiangta]: ({ agrs }) => findInstance('SiXiangTaCtrl')?.CG31825(agrs as number),
  [BuzhenType.yangkunChallge]: ({ key = 0 }) => findInstance('NorthFishCtrl')?.CG23853(key),
  [BuzhenType.yaolingMijing]: ({ key = 0 }) => findInstance('YaoLingMiJingCtrl')?.CS_24203(key),
};
