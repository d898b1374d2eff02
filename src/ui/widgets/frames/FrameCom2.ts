import { component } from '@/layer/layout/component';
import { UILabel } from '@/layer/widgets/UILabel';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as Common from '../Common.pkg';
import { showTabs } from './showTabs';

/** A frame with its tabs at the foot. */
export class FrameCom2 extends component<typeof Common.FrameCom2>('Common', 'FrameCom2', UILabel) {
  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'comBotBg');
  }

  setData(systems: readonly number[] = []): void {
    showTabs(this, systems);
  }
}
