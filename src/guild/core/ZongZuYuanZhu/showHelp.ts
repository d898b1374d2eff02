/*
 * Prepares the free and the paid help button of a page for one member and tells the page which
 * kind comes next. Both buttons send the same message, as the server decides by its own count
 * whether to charge.
 */
import type { UIButton } from '@/layer/widgets/UIButton';
import type { ComCostBtn2 } from '@/ui/widgets/buttons/ComCostBtn2';
import { ZongzuYuanZhuCtrl } from './ZongzuYuanZhuCtrl';
import { HelpKind, ZongzuYuanZhuVo } from './ZongzuYuanZhuVo';

interface HelpButtons {
  /** Free. */
  readonly btnHelp: UIButton;
  readonly btn_yuanbaohelp: ComCostBtn2;
}

/** Lets the player help a member; the page says whether that costs something. */
export function showHelp({ btnHelp, btn_yuanbaohelp }: HelpButtons, memberId: number): 'free' | 'paid' {
  const aid = ZongzuYuanZhuVo.gInst();
  btn_yuanbaohelp.setCost(aid.price);
  for (const button of [btnHelp, btn_yuanbaohelp])
    button.onClick(() => ZongzuYuanZhuCtrl.gInst().CG30085(memberId));
  const [kind] = aid.getYuanZuCount();
  return kind === HelpKind.Free ? 'free' : 'paid';
}
