import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type * as XianYuan from './XianYuan.pkg';

/** Leads to something that both share. */
export class ComXianYuanItem8 extends component<typeof XianYuan.ComXianYuanItem8>(
  'XianYuan',
  'ComXianYuanItem8',
  UIButton,
) {}
