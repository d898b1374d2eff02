/*
 * Gives the tournament's card a caption with the time left, or no line when either is missing.
 */
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { setCardRule } from '../YiJie/cardRules';
import { timeLeft } from './timeLeft';

setCardRule(UIConstEnum.fengshenbang, {
  timeLine() {
    const [caption, left] = timeLeft() ?? [];
    return caption && left ? [`${caption}：`, left] : undefined;
  },
});
