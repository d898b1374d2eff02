import type { Handler } from '@/core/utils/Handler';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { AnyItem } from './itemLists';

export const OKANDCANCEL = 0;
export const OK = 1;
export const CANCEL = 2;

export interface AlertParams {
  text: string;
  title?: string;
  /** A second text, on the page that shows one. */
  content1?: string;
  contentCtrlIndex?: number;
  option?: typeof OKANDCANCEL | typeof OK | typeof CANCEL;
  oktext?: string;
  canceltext?: string;
  onOK?: Handler | null;
  onCancel?: Handler | null;
  onClose?: Handler | null;
  /** Whether a tap beside the dialog closes it. */
  bgEnabled?: boolean;
  itemListData?: readonly AnyItem[];
  /** Shows a check box; the handler hears of its state. */
  isCheck?: Handler | null;
  costArr?: readonly AnyItem[];
}

const DEFAULTS = {
  title: '提示',
  oktext: '确定',
  canceltext: '取消',
} as const;

/** Asks the player something. A dialog that is shown already takes the new question. */
export function openComAlert(params: AlertParams): void {
  ViewMgr.open(UIConstEnum.com_alert, withDefaults(params));
}

/** Empty fields count as missing. */
export function withDefaults(params: AlertParams): Required<AlertParams> {
  return {
    text: params.text || '',
    title: params.title || DEFAULTS.title,
    content1: params.content1 || '',
    contentCtrlIndex: params.contentCtrlIndex ?? 0,
    option: params.option || OKANDCANCEL,
    oktext: params.oktext || DEFAULTS.oktext,
    canceltext: params.canceltext || DEFAULTS.canceltext,
    onOK: params.onOK ?? null,
    onCancel: params.onCancel ?? null,
    onClose: params.onClose ?? null,
    bgEnabled: params.bgEnabled ?? true,
    itemListData: params.itemListData ?? [],
    isCheck: params.isCheck ?? null,
    costArr: params.costArr ?? [],
  };
}

/** Asks how many to buy, unless the question stands already. */
export function shopBuy(data: unknown): void {
  if (!ViewMgr.gInst().isShowById(UIConstEnum.shop_buy)) ViewMgr.open(UIConstEnum.shop_buy, data);
}
