import { LoginParams } from '@/core/start/LoginParams';
import { LocalStorageUtils } from '@/core/storage/LocalStorageUtils';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CommonUtils } from '@/ui/widgets/CommonUtils';

const FACTORS = 101106;
const THOUSANDTHS = 1000;
const ALL_LEVELS = 5;
const FASTER_LEVELS = [UIConstEnum.speed2, UIConstEnum.speed3, UIConstEnum.speed4, UIConstEnum.speed5];

/** How fast battles are played: levels from 1 on, each with its factor. */
export class BattleSpeed {
  /** The highest level that the player may choose. */
  highest = 1;
  level = 1;
  #factors: readonly number[] = [];

  /** Learns what is unlocked by now. */
  refresh(): void {
    this.#factors = CommonUtils.getConstCfg(FACTORS)?.other[0]?.map((factor) => factor / THOUSANDTHS) ?? [];
    const unlocked = FASTER_LEVELS.filter((system) => FuncOpenCtrl.gInst().isOpen(system)).length;
    this.highest = LoginParams.gInst().isDebugModel ? ALL_LEVELS : 1 + unlocked;
  }

  get stored(): number {
    return Number(LocalStorageUtils.gInst().getItem(LocalStorageUtils.battle_speed)) || 1;
  }

  set(level: number): void {
    this.follow(level);
    LocalStorageUtils.gInst().setItem(LocalStorageUtils.battle_speed, String(level));
  }

  /** Takes somebody else's choice; the player's own stays stored. */
  follow(level: number): void {
    const params = LoginParams.gInst();
    params.globalSpeed = this.#factors[level - 1] ?? params.globalSpeed;
    this.level = level;
  }
}
