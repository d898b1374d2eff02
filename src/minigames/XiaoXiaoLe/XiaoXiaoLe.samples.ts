/*
 * Sets up the game screen and the result window as samples, the latter once with a next round and
 * once for the last.
 */
import type { Samples } from '@test/samples';
import { Handler } from '@/core/utils/Handler';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

const { xiaoxiaole, xiaoxiaoleResult } = UIConstEnum;
/**
 * The window's buttons run their handlers, so it gets one that does nothing.
 */
const callback = Handler.create(null, () => {});
const passed = (main_round: number) => ({
  id: xiaoxiaoleResult,
  data: { main_round, onOK: callback, onCancel: callback },
  seconds: 1,
});

export default {
  XiaoXiaoLeView: { id: xiaoxiaole, sweep: 'restless' },
  XiaoXiaoLeResult: passed(2),
  'XiaoXiaoLeResult.last': passed(5),
} satisfies Samples;
