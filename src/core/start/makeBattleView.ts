import { findClass } from '@/layer/classes';
import { UIEvent } from '@/layer/events/UIEvent';
import { UIRoot } from '@/layer/stage/UIRoot';
import type { UIComponent } from '@/layer/tree/UIComponent';
import { fillHeight } from '@/ui/framework/view/fillHeight';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';

/** The scene on which every battle is played back. */
export interface BattleView extends UIComponent {
  initFight(): void;
}

/** Lays the scene on its layer, where it waits for the first battle. */
export function makeBattleView(): BattleView | undefined {
  const view = findClass('FightSkin')?.createInstance();
  if (!view) return undefined;
  ViewMgr.gInst().battleLayer.addChild(view);
  view.initFight();
  const root = UIRoot.gInst().view;
  root.on(UIEvent.SIZE_CHANGED, () => fillRoot(view));
  fillRoot(view);
  return view;
}

function fillRoot(view: BattleView): void {
  const { width, height } = UIRoot.gInst().view;
  fillHeight(view);
  view.setPosition((width - view.width) / 2, height - view.height);
}
