import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type * as XianYuan from './XianYuan.pkg';

/** A VIP level that a partner can be asked for. */
export class ComXianYuanItem11 extends component<typeof XianYuan.ComXianYuanItem11>(
  'XianYuan',
  'ComXianYuanItem11',
  UIButton,
) {}
