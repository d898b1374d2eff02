import type { Handler } from '@/core/utils/Handler';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { AnyItem } from './itemLists';

export const OKANDCANCEL = 0;
export const OK = 1;
export const CANCEL = 2;

/** A question. Its texts have markup: what players wrote goes through `escapeMarkup` first. */
export interface AlertParams {
  text: string;
  title?: string;
  /** A second text, on the pages that show one. */
  content1?: string;
  /** 3 shows a cost; 4 is a notice that a tap beside the dialog dismisses without its OK. */
  contentCtrlIndex?: number;
  option?: typeof OKANDCANCEL | typeof OK | typeof CANCEL;
  oktext?: string;
  canceltext?: string;
  onOK?: Handler | null;
  onCancel?: Handler | null;
  /** Runs when the dialog is closed in any other way. */
  onClose?: Handler | null;
  /** Carried for callers: a tap beside the dialog always answers it. */
  bgEnabled?: boolean;
  itemListData?: readonly AnyItem[];
  /** Shows a check box; the handler hears of its state. */
  isCheck?: Handler | null;
  /** The first entry is shown. */
  costArr?: readonly AnyItem[];
  /** A question that stands already comes back after this one. */
  isInterjection?: boolean;
  /** 1 lays the dialog above battles. */
  layerType?: 0 | 1;
}

/** Asks the player something. A dialog that is shown already takes the new question. */
export function openComAlert(params: AlertParams): void {
  ViewMgr.open(UIConstEnum.com_alert, params);
}

/** What the player can buy, and how much of it. */
export interface BuyOrder {
  vo: AnyItem;
  /** How many may be bought now. */
  itemMaxCount: number;
  /** Tells of that limit. */
  text?: string;
  /** The currency, and the price of one piece in it. */
  moneyId: number;
  labelCount: number;
  /** Hears the chosen number. */
  onOK?: Handler | null;
  onClose?: Handler | null;
  /** Tells how many the player has. */
  showHave?: boolean;
  title?: string;
  content?: string;
}

/** Asks how many to buy, unless the question stands already. */
export function shopBuy(order: BuyOrder): void {
  if (!ViewMgr.gInst().isShowById(UIConstEnum.shop_buy)) ViewMgr.open(UIConstEnum.shop_buy, order);
}
