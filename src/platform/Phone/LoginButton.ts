/*
 * Shows a login button on the root of the stage and runs a callback when it is tapped. The button
 * is made once, after its package has loaded, and from then on is shown and hidden.
 */
import { UIEvent } from '@/layer/events/UIEvent';
import { UIPackages } from '@/layer/layout/UIPackages';
import { UIRoot } from '@/layer/stage/UIRoot';
import type { UIButton } from '@/layer/widgets/UIButton';

const ABOVE_BACKGROUND = 1;
const FROM_FOOT = 240;

/** Stands on the bare background while nobody is logged in. */
export class LoginButton {
  #button: UIButton | null = null;
  /**
   * Kept apart from the button because the package may still be loading: a hide() in the meantime
   * must win when the load ends.
   */
  #isWanted = false;

  constructor(private readonly logIn: () => void) {}

  show(): void {
    this.#isWanted = true;
    UIPackages.gInst().load('Login', () => {
      this.#button ??= this.#make();
      this.#button.visible = this.#isWanted;
    });
  }

  hide(): void {
    this.#isWanted = false;
    if (this.#button) this.#button.visible = false;
  }

  #make(): UIButton {
    const root = UIRoot.gInst().view;
    const button = UIPackages.gInst().create('Login', 'MainBtn') as UIButton;
    button.name = 'loginBt';
    button.title = '登录';
    // Centred across: a root 720 wide and a button 200 wide give x = 260.
    button.setPosition((root.width - button.width) / 2, root.height - FROM_FOOT);
    button.on(UIEvent.CLICK, () => {
      // Hidden first, so that a login that fails at once can show it again.
      this.hide();
      this.logIn();
    });
    return root.addChildAt(button, ABOVE_BACKGROUND);
  }
}
