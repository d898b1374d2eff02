import { BuzhenVo } from '@/battle/BuZhen/BuzhenVo';
import { hundun_realm } from '@/core/enums/ComConst';
import { TableUtil } from '@/core/utils/TableUtil';
import { registered } from '@/layer/classes';
import { Singleton } from '@/layer/run';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { YiShouCtrl } from '../YiShou/YiShouCtrl';
import type { YiShouVo } from '../YiShou/YiShouVo';

const RESONATING = 6;

/** The level of the resonance master, and the pets that carry it. */
@registered
export class ResonnaceVo extends Singleton {
  gmdashilevel = 0;

  setgmDashiLevel({ masterLevel }: { readonly masterLevel: number }): void {
    this.gmdashilevel = masterLevel;
  }

  /** All pets but those of chaos, the best first. */
  getResonnaceHeroArr(): YiShouVo[] {
    const pets = [...YiShouCtrl.gInst().yiShouData.values()].filter(({ realm }) => realm < hundun_realm);
    for (const pet of pets) pet.isBuzhenZhong = BuzhenVo.gInst().intheBuzhenbyUUID(pet.id);
    return TableUtil.sortByMap<YiShouVo, YiShouVo[]>(pets, [
      { key: 'lev', asc: true },
      { key: 'stage', asc: true },
      { key: 'star', asc: true },
      { key: 'cfgMaxStar', asc: true },
      { key: 'isBuzhenZhong', asc: true },
      { key: 'base_id' },
      { key: 'id' },
    ]);
  }

  /** The six best. */
  get resonating(): YiShouVo[] {
    return this.getResonnaceHeroArr().slice(0, RESONATING);
  }

  isGongMingYishoubyId(id: number): boolean {
    return this.resonating.some((pet) => pet.id === id);
  }

  isMaxLv(): boolean {
    return this.gmdashilevel >= Object.keys(Config.ysgm_209).length;
  }

  /** Lit while the master can rise: the last of the six is high enough. */
  upResonnaceRed(): void {
    const level = this.resonating.at(-1)?.lev ?? 0;
    const reached = Object.values(Config.ysgm_209).findLast(({ gmdj }) => gmdj <= level)?.id ?? 0;
    ReddotMgr.setValue(UIConstEnum.gongming, this.gmdashilevel < reached && !this.isMaxLv());
  }
}
