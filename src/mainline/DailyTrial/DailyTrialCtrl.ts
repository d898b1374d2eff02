import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { MsgType } from '@/core/events/MsgType';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { BagCtrl } from '@/player/Bag/BagCtrl';
import type { ItemStruct } from '@/protocol/ItemStruct';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as messages from './DailyTrial.messages';
import { LINES, type Line } from './lines';
import { difficultiesOf, nodesOf } from './rows';

declare module '@/layer/classes' {
  interface Classes {
    DailyTrialCtrl: typeof DailyTrialCtrl;
  }
}

const { daily_trial, daily_trial_equip, comVideo, reward_show } = UIConstEnum;

/** What a battle tells of its line. */
interface TrialEnd {
  readonly type?: number;
  /** The highest difficulty cleared, also after a defeat. */
  readonly lv?: number;
}

/** Keeps how far the player has come in the daily trials, and what is left of the day's sweeps. */
@controller
export class DailyTrialCtrl extends CtrlBase<typeof messages> {
  /** By line. */
  readonly trialMap = new Map<number, messages.DailyTrialStruct>();
  /** The line that the player looks at. */
  curType = 0;
  /** Of the latest battle. */
  titleStr = '';

  override regNetLit(): void {
    super.regNetLit();
    this.onGlobal(MsgType.role_level_update, this.CS_30401);
    for (const event of [MsgType.update_role_attribute, MsgType.mainlineGuajiguanka_update])
      this.onGlobal(event, this.#showDots);
  }

  CS_30401(): void {
    if (FuncOpenCtrl.gInst().isOpen(daily_trial)) this.sendSocket(NProtoNum.CS_30401);
  }

  /** Fights the next difficulty of a line. */
  CS_30403(type: number): void {
    this.sendSocket(NProtoNum.CS_30403, { type });
  }

  CS_30405(type: number): void {
    this.sendSocket(NProtoNum.CS_30405, { type });
  }

  /** Takes the further reward of a difficulty. */
  CS_30407(type: number, node: number): void {
    this.sendSocket(NProtoNum.CS_30407, { type, node });
  }

  /** Asks for the best battles of a difficulty. */
  CS_30409(type: number, pass: number): void {
    this.sendSocket(NProtoNum.CS_30409, { type, pass });
  }

  /** Sweeps all lines. */
  CS_30411(): void {
    this.sendSocket(NProtoNum.CS_30411);
  }

  SC_30402({ dailyTrialData }: Of<typeof messages.SC_30402>): void {
    this.#takeOver(dailyTrialData);
    if (ViewMgr.gInst().isShowById(daily_trial)) this.notifyGlobal(MsgType.trial);
  }

  SC_30404({ type, ...counts }: Of<typeof messages.SC_30404>): void {
    this.#change(type, counts);
    this.notifyGlobal(MsgType.trial);
  }

  SC_30406({ type, itemList, ...counts }: Of<typeof messages.SC_30406>): void {
    this.#change(type, counts);
    this.notifyGlobal(MsgType.trial_sweep);
    showSwept(itemList);
  }

  SC_30408({ type, getNodeList }: Of<typeof messages.SC_30408>): void {
    this.#change(type, { getNodeList });
    this.notifyGlobal(MsgType.trial);
  }

  SC_30410({ fastest, lowest }: Of<typeof messages.SC_30410>): void {
    if (fastest || lowest) ViewMgr.open(comVideo, { fastest, lowest, sysId: daily_trial });
    else ViewMgr.gInst().showTips('暂无记录');
  }

  SC_30412({ dailyTrialData }: Of<typeof messages.SC_30412>): void {
    this.#takeOver(dailyTrialData);
    this.notifyGlobal(MsgType.trial);
  }

  /** Takes in the end of a battle, won or lost, and names it for the page of its result. */
  setTitleStr({ type = 0, lv = 0 }: TrialEnd): void {
    const line = LINES.find((one) => one.type === type) ?? LINES.at(-1);
    const row = difficultiesOf(type)[lv - 1];
    this.titleStr = `${line?.name}试炼   ${row?.name ?? ''}`;
    this.#change(type, { level: lv });
    this.notifyGlobal(MsgType.trial);
  }

  #takeOver(lines: readonly messages.DailyTrialStruct[]): void {
    for (const line of lines) this.trialMap.set(line.type, line);
    this.#showDots();
  }

  #change(type: number, news: Partial<messages.DailyTrialStruct>): void {
    const line = this.trialMap.get(type);
    if (line) this.trialMap.set(type, { ...line, ...news });
    this.#showDots();
  }

  #showDots(): void {
    for (const line of LINES) {
      const state = this.trialMap.get(line.type);
      if (state) showDots(line, state);
    }
  }
}

/** The tab's own dot comes last: those below it would put it out. */
function showDots(line: Line, { type, level, residueFreeNum, getNodeList }: messages.DailyTrialStruct): void {
  const next = difficultiesOf(type)[level];
  const { level: ownLevel = 0, totalStrendth = 0 } = RoleCtrl.gInst().getRoleInfo() ?? {};
  const canFight = !!next && next.kqdj <= ownLevel && next.fc <= totalStrendth;
  ReddotMgr.setValue(line.fightDot, canFight && FuncOpenCtrl.gInst().isOpen(line.system));
  ReddotMgr.setValue(line.sweepDot, level > 0 && residueFreeNum > 0);
  const isWaiting = nodesOf(type).some(({ jd }) => jd <= level && !getNodeList.includes(jd));
  ReddotMgr.setValue(line.dot, isWaiting);
}

/** The server shows the items, once it has been asked; the client shows the rest. */
function showSwept(goods: readonly ItemStruct[]): void {
  const items = goods.filter(({ type }) => type === AttrNameConst.item);
  const others = goods.filter(({ type }) => type !== AttrNameConst.item);
  const amounts = items.map(({ configId, num }) => ({ key: configId, value: num }));
  if (items.length) BagCtrl.gInst().CG207(amounts, daily_trial_equip);
  if (others.length) ViewMgr.open(reward_show, CommonUtils.makeItemListArr(others));
}
