/*
 * Gives two kinds of draw event one shape, so that screens and requestDraw need not know which
 * store and controller stand behind them. drawEvent picks the builder by id, and the builder fills
 * in the state and binds the requests. Flags, tasks and the latest result are read while the
 * object is built, so a caller makes a new one for each redraw or click instead of keeping it.
 */
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { Requests } from '@/core/ctrl/Requests';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import type { DrawTask } from './drawTasks';
import { FiveQianChouCtrl } from './FiveQianChouCtrl';
import { FiveQianChouVo } from './FiveQianChouVo';
import type { DrawDay, QianChouVo } from './QianChouVo';
import { TianMingQianChouCtrl } from './TianMingQianChouCtrl';
import { TianMingQianChouVo } from './TianMingQianChouVo';

/** What the screens show of an event, and ask for it. */
export interface DrawEvent {
  /** Its system, which is also its main screen. */
  readonly id: number;
  /** Its pop-ups go with it. */
  readonly isOn: boolean;
  /**
   * View ids by the part they play; offerChoice opens replace, for example.
   */
  readonly screens: Readonly<Record<'tasks' | 'replace' | 'claim' | 'result', number>>;
  /**
   * The shared store itself, whose questions take the event's id.
   */
  readonly vo: QianChouVo<DrawDay>;
  readonly latest: readonly number[];
  readonly tasks: DrawTask[];
  /** Whether the latest draw or replacement still has no answer. */
  readonly isWaiting: boolean;
  /**
   * These only send a request. The outcome reaches the store later, with the server's answer.
   */
  draw(): void;
  replace(index: number): void;
  claim(index: number): void;
  claimTask(id: number): void;
}

const ids = UIConstEnum;
const { FiveQianChou, TianMingQianChou } = UIConstEnum;

const FIRST_DAYS = {
  tasks: ids.FiveQianChou_Task,
  replace: ids.FiveQianChou_TiHuan,
  claim: ids.FiveQianChou_Tips,
  result: ids.FiveQianChou_ShowCard,
};
const TIAN_MING = {
  tasks: ids.TianMingQianChou_Task,
  replace: ids.TianMingQianChou_TiHuan,
  claim: ids.TianMingQianChou_Tips,
  result: ids.TianMingQianChou_ShowCard,
};
const FU_YUN = {
  tasks: ids.FuYunQianChou_Task,
  replace: ids.FuYunQianChou_TiHuan,
  claim: ids.FuYunQianChou_Tips,
  result: ids.FuYunQianChou_ShowCard,
};

/** Its icon goes when it ends. */
const isOn = (id: number) => CustomActCtrl.gInst().hasIcon(id);
/**
 * One open request is enough: if the draw is answered but the replacement is not, this is true.
 */
const isWaiting = (...requests: NProtoNum[]) => requests.some((id) => Requests.gInst().isWaiting(id));

/**
 * Without an id it is the first days' event; an id other than that one is taken for an announced
 * event.
 */
export function drawEvent(id: number = FiveQianChou): DrawEvent {
  return id === FiveQianChou ? firstDays() : announced(id);
}

function firstDays(): DrawEvent {
  const vo = FiveQianChouVo.gInst();
  const ctrl = FiveQianChouCtrl.gInst();
  return {
    id: FiveQianChou,
    isOn: isOn(FiveQianChou),
    screens: FIRST_DAYS,
    vo,
    latest: vo.getFiveQianChou(),
    tasks: vo.getFiveQianchouTaskArr(),
    isWaiting: isWaiting(NProtoNum.CS_10221, NProtoNum.CS_10223),
    draw: () => ctrl.CG10221(),
    replace: (index) => ctrl.CG10223(index),
    claim: (index) => ctrl.CG10225(index),
    claimTask: (task) => ctrl.CG10227(task),
  };
}

function announced(id: number): DrawEvent {
  const vo = TianMingQianChouVo.gInst();
  const ctrl = TianMingQianChouCtrl.gInst();
  return {
    id,
    isOn: isOn(id),
    screens: id === TianMingQianChou ? TIAN_MING : FU_YUN,
    vo,
    latest: vo.getTianMingQianChou(id),
    tasks: vo.getTianMingchouTaskArr(id),
    isWaiting: isWaiting(NProtoNum.CS_22801, NProtoNum.CS_22803),
    // The id is bound here, so the screens call all events with the same arguments.
    draw: () => ctrl.CG22801(id),
    replace: (index) => ctrl.CG22803(id, index),
    claim: (index) => ctrl.CG22805(id, index),
    claimTask: (task) => ctrl.CG22807(id, task),
  };
}
