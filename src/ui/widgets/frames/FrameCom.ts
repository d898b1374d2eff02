import { none } from '@/core/enums/ComConst';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as Common from '../Common.pkg';
import { showTabs } from './showTabs';
import { TitledFrame } from './TitledFrame';

const BACKGROUND = 'comBg';

/** The frame of most screens, with a tab for each of their systems. */
export class FrameCom extends component<typeof Common.FrameCom, TitledFrame>(
  'Common',
  'FrameCom',
  TitledFrame,
) {
  override onConstruct(): void {
    CommonManager.setBg(this.bg1, 'comBotBg');
  }

  /** "none" keeps the background. */
  setData(systems: readonly (number | string)[] = [], background = BACKGROUND): void {
    if (background !== none) CommonManager.setBg(this.bg, background || BACKGROUND);
    showTabs(this, systems);
  }

  /** With the scenery of a battle. */
  setBattleBgData(systems: readonly number[] = [], background = BACKGROUND): void {
    if (background !== none) CommonManager.setBattleBg(this.bg, background || BACKGROUND);
    showTabs(this, systems);
  }
}
