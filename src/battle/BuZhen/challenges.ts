import type { XiXingZhiLuVo } from '@/challenges/XiXingZhiLu/XiXingZhiLuVo';
import type { ZhuXianJianZhenCtrl } from '@/challenges/ZhuXianJianZhen/ZhuXianJianZhenCtrl';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { findInstance } from '@/layer/classes';
import type { BuzhenMapConfig, HeldPlace } from './BuzhenMapConfig';
import { BuzhenType } from './BuzhenType';

type Operations = Readonly<Record<string, (...args: unknown[]) => void>>;

/** Asks a feature's controller by its name. */
function ask(controller: string, operation: string, ...args: unknown[]): void {
  findInstance<Operations>(controller)?.[operation]?.(...args);
}

/** What the fight button asks for. All other types just keep their formations until the server needs them. */
export const CHALLENGES: { readonly [Type in BuzhenType]?: (opening: BuzhenMapConfig) => void } = {
  [BuzhenType.MainStory]: () => ask('MainLineGuajiCtrl', 'CG551', MainLineGuajiVo.gInst().getNextGuankaId()),
  [BuzhenType.TowerOfNine]: () => ask('DemonTowerCtrl', 'CS_901'),
  [BuzhenType.Arena]: () => ask('TiandiBangCtrl', 'CS_20203'),
  [BuzhenType.XiXingzhilu]: () => {
    const stage = findInstance<XiXingZhiLuVo>('XiXingZhiLuVo')?.getChallengeGuankaId();
    ask('XiXingZhiLuCtrl', 'CS20001', stage);
  },
  [BuzhenType.DailyTrial]: () => ask('DailyTrialCtrl', 'CS_30403'),
  [BuzhenType.Lingxiao]: () => ask('LingXiaoCtrl', 'CS_30503'),
  [BuzhenType.zzdtLieyao]: ({ key }) => ask('ZongzuLieYaoCtrl', 'CG30107', key),
  [BuzhenType.zhuoluzhizhan]: ({ key }) => ask('ZhuluzhizhanCtrl', 'CG30301', key),
  [BuzhenType.zhuXianJian]: ({ key }) => {
    if (findInstance<ZhuXianJianZhenCtrl>('ZhuXianJianZhenCtrl')?.isCeilsEvent)
      ask('ZhuXianJianZhenCtrl', 'CS_31005');
    else ask('ZhuXianJianZhenCtrl', 'CS_31003', key);
  },
  [BuzhenType.qiecuo]: ({ key = 0 }) => RoleCtrl.gInst().CS_193(key),
  [BuzhenType.zzdssShiLian]: () => ask('ZongZuTrialCtrl', 'CS_21003'),
  [BuzhenType.zzLingDi]: ({ key }) => ask('ZongZuLinDiCtrl', 'CG21303', key),
  [BuzhenType.sanhuang]: ({ agrs }) => {
    const { roomId, placeIndex, hid, select } = agrs as HeldPlace;
    ask('SanHuangCtrl', 'CS_10257', roomId, placeIndex, hid, select);
  },
  [BuzhenType.xiuluozhanchang]: ({ key }) => ask('XiuLuoZhanChangCtrl', 'CG31743', key, 0),
  [BuzhenType.hunduan_shilian]: () => ask('HunDunActCtrl', 'CS_23511'),
  [BuzhenType.sixiangta]: ({ agrs }) => ask('SiXiangTaCtrl', 'CG31825', agrs),
  [BuzhenType.yangkunChallge]: ({ key }) => ask('NorthFishCtrl', 'CG23853', key),
  [BuzhenType.yaolingMijing]: ({ key }) => ask('YaoLingMiJingCtrl', 'CS_24203', key),
};
