import { findClass } from '@/layer/classes';
import type { UIComponent } from '@/layer/tree/UIComponent';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { centreOnRoot } from '@/ui/widgets/dialogs/centreOnRoot';

/** The scene on which every battle is played back. */
export interface BattleView extends UIComponent {
  initFight(): void;
}

interface BattleViewClass {
  new (): BattleView;
  createInstance(): BattleView;
}

/** Lays the scene on its layer, where it waits for the first battle. */
export function makeBattleView(): BattleView | undefined {
  const view = findClass<BattleViewClass>('FightSkin')?.createInstance();
  if (!view) return undefined;
  ViewMgr.gInst().battleLayer.addChild(view);
  view.initFight();
  centreOnRoot(view);
  return view;
}
