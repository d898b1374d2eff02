import { Pictures } from '@/layer/pictures/Pictures';
import { UILoader } from '@/layer/pictures/UILoader';
import { pathFrom } from '@/layer/touch/hitTest';

/** Every loader of the game. It reports the pictures that are missing, and who asks for them. */
export class FguiLoader extends UILoader {
  override dispose(): void {
    // The background behind all screens stays for the whole run.
    const background = Pictures.gInst().find('bg/comBg', 'fgui');
    if (background) this._held.delete(background);
    super.dispose();
  }

  protected override _failed(reason: Error): void {
    console.warn(this.url, reason.message);
    console.error(`UUID ${this.url} 资源已被销毁！`, pathFrom(this).join(' of '));
  }
}
