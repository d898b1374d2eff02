/*
 * Lists the four windows of the spirit draw as samples, each given by the id it is opened with and
 * nothing more.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

export default {
  YuanShengChoujiangView: { id: UIConstEnum.YuanShengChoujiang },
  YuanShengChoujiangChangeView: { id: UIConstEnum.YuanShengChoujiangChange },
  YuanShengChoujiangChooseView: { id: UIConstEnum.YuanShengChoujiangChoose },
  YuanShengLiBaoView: { id: UIConstEnum.YuanShengChoujiangLibao },
} satisfies Samples;
