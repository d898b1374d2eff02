import { StringUtil } from '@/core/utils/StringUtil';
import { HelpKind, ZongzuYuanZhuVo } from './ZongzuYuanZhuVo';

/** How often the player can still help, in words; a colour is for the numbers. */
export function helpsLeft(color?: string): string {
  const [kind, left, total] = ZongzuYuanZhuVo.gInst().getYuanZuCount();
  const count = StringUtil.formatColorString(`${left}/${total}`, color);
  return `${kind === HelpKind.Free ? '免费' : '仙玉'}援助次数：${count}`;
}
