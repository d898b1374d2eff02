import { isDemonWar } from '@/battle/Fight/demonWar';
import { detailsOf } from '@/battle/Fight/detailsOf';
import { EntityMgr } from '@/battle/Fight/EntityMgr';
import type { SC_690 } from '@/battle/Fight/Fight.messages';
import { FightCtrl } from '@/battle/Fight/FightCtrl';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { findInstance } from '@/layer/classes';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { SeatDrag } from './SeatDrag';

/** What the reports of a climb say of their battle. */
export interface BattleDetails {
  /** The floor. */
  readonly guanKa: number;
  /** 1 when the floor is cleared, the climb lost or the top reached; else the next battle follows. */
  readonly end: number;
  /** War points, with those for support and for great gods among them. */
  readonly point: number;
  readonly point2: number;
  readonly point3: number;
}

const { XianMoZhiZhan_porch, XianMoZhiZhan_WarCom, XianMoZhiZhan_WinJieSuan, XianMoZhiZhan_JieSuan } =
  UIConstEnum;
const ENDED = 1;
const NEXT = 1;

/** Leads a climb from battle to battle, and to its summary. */
export abstract class Climb extends SeatDrag {
  /** The latest battle that has been ended: its skip and its last frame may both tell of that. */
  #ended: SC_690 | undefined;

  isMaxCengshu(floor: number): boolean {
    return floor >= Math.max(...Object.values(Config.xmgk_247).map(({ id }) => id));
  }

  /** The captain has ended a battle for the whole team. */
  xianMoZhizhanFinishFightChuli(clearAll = false): void {
    const { fightData } = FightCtrl.gInst();
    if (fightData?.sysid !== XianMoZhiZhan_porch || fightData === this.#ended) return;
    this.#ended = fightData;
    const isWon = CommonUtils.getWinInfo(fightData);
    const details = detailsOf<BattleDetails>(fightData);
    console.log('当前后端结算数据', isWon, details);
    FightCtrl.gInst().isNext = false;
    if (details.end !== ENDED) {
      console.log('请求下一关0', NEXT);
      this.askForNext();
    } else if (isWon && !this.isMaxCengshu(details.guanKa ?? 0)) ViewMgr.open(XianMoZhiZhan_WinJieSuan);
    else showSummary(fightData);
    this.finishFightClear(clearAll);
  }

  /** The battle has been played to its end, which its captain tells the zone. Everybody stays on the field meanwhile. */
  settleBattle(): void {
    findInstance('XianMoZhiZhanCtrl')?.CG31643(0);
    FightCtrl.gInst().awaitNext();
  }

  askForNext(): void {
    findInstance('XianMoZhiZhanCtrl')?.CG31617(NEXT);
    FightCtrl.gInst().awaitNext();
  }

  /** Who has left his team leaves its battle, too, whatever the captain still does there. */
  quitBattle(): void {
    if (!isDemonWar()) return;
    EntityMgr.gInst().backEndlessQuit(true);
    FightCtrl.gInst().isNext = false;
    GameWorld.control.notify(MsgType.battle_result_close);
    FightCtrl.gInst().fightData = undefined;
    for (const screen of [XianMoZhiZhan_WarCom, XianMoZhiZhan_WinJieSuan]) ViewMgr.close(screen);
  }

  finishFightClear(clearAll = false): void {
    if (clearAll) EntityMgr.gInst().fightPassClear();
    else EntityMgr.gInst().figthRoundClear();
    ViewMgr.close(XianMoZhiZhan_WarCom);
  }
}

/** Also of a climb that was lost: what it has brought counts. */
function showSummary(data: SC_690): void {
  ViewMgr.open(UIConstEnum.MainLineChalReward, { sysid: XianMoZhiZhan_JieSuan, data, isWin: true });
}
