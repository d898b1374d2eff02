import { UIList } from '@/layer/list/UIList';
import { UIGroup } from '@/layer/tree/UIGroup';
import type { UIObject } from '@/layer/tree/UIObject';
import { type Tween, tween } from '@/layer/tween/tween';
import { UIButton } from '@/layer/widgets/UIButton';

const SECONDS = 0.1;

/** Lets the pieces of a reward screen pop up one after the other; groups stand for their members. */
export function playRewardAni(objects: readonly UIObject[], tweens: Record<number, Tween>): void {
  const pieces = objects.flatMap((object) => (object instanceof UIGroup ? object.members : [object]));
  pieces.forEach((piece, index) => {
    const { scaleX, scaleY } = piece;
    const waits = piece instanceof UIButton || piece instanceof UIList;
    piece.setScale(0, 0);
    if (waits) piece.touchable = false;
    tweens[index] = tween(piece)
      .wait(SECONDS * index)
      .to({ scaleX, scaleY }, SECONDS, 'quadOut')
      .onComplete(() => {
        if (waits) piece.touchable = true;
      });
  });
}
