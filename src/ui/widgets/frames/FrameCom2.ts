/*
 * Gives a screen a fixed background, set once at construction, and a tab for each system id
 * through showTabs. Title and plaque are left to TitledFrame.
 */
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as Common from '../Common.pkg';
import { showTabs } from './showTabs';
import { TitledFrame } from './TitledFrame';

/** A frame with its tabs at the foot. */
export class FrameCom2 extends component<typeof Common.FrameCom2, TitledFrame>(
  'Common',
  'FrameCom2',
  TitledFrame,
) {
  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'comBotBg');
  }

  setData(systems: readonly number[] = []): void {
    showTabs(this, systems);
  }
}
