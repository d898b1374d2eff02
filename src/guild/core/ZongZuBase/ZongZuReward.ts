import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as ZongZuBase from './ZongZuBase.pkg';
import { type GuildData, ZongZuBaseCtrl } from './ZongZuBaseCtrl';

/** A reward of a level, in the order of the rows' pages. */
export enum LevelReward {
  ToCome,
  Claimable,
  Claimed,
}

const ORDER = [LevelReward.Claimable, LevelReward.ToCome, LevelReward.Claimed];

/** What every member gets once for each level that the guild reaches. */
@OrvaneViewReg(UIConstEnum.zongzu_level_reward, LayerType.tipsLayer)
export class ZongZuReward extends component<typeof ZongZuBase.ZongZuReward>('ZongZuBase', 'ZongZuReward') {
  open(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.zongzu_update, this.#draw, this);
  }

  #draw(): void {
    const guild = ZongZuBaseCtrl.gInst();
    const { myData } = guild;
    if (!myData) return;
    const levels = guild.getLevelData().map((level) => ({ level, state: stateOf(level.lv, myData) }));
    levels.sort((a, b) => ORDER.indexOf(a.state) - ORDER.indexOf(b.state) || a.level.lv - b.level.lv);
    this.list.show(levels, (row, { level, state }) => row.setData(level, state));
  }
}

function stateOf(level: number, { union, personData }: GuildData): LevelReward {
  if (personData.rewardLevels.includes(level)) return LevelReward.Claimed;
  return union.level >= level ? LevelReward.Claimable : LevelReward.ToCome;
}
