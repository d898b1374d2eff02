/*
 * Shows one bar for each title of a command and sends what the bars hold as one text joined with
 * "_". setData has to come before a tap on the button, since #send reads the command that it
 * stores.
 */
import { component } from '@/layer/layout/component';
import type { Command } from './Command';
import type * as GM from './GM.pkg';
import { GmCtrl } from './GmCtrl';

/** A command with as many fields as it takes. */
export class ChildActivityGm extends component<typeof GM.ChildActivityGm>('GM', 'ChildActivityGm') {
  #command!: Command;

  override onConstruct(): void {
    this.btnSend.onClick(this.#send, this);
  }

  setData(command: Command): void {
    this.#command = command;
    this.list.show(command.title, (bar, title, index) => bar.setData(title, command.text[index]));
    this.list.fit();
    // After fit, because it reads the new height. The space above the list is repeated below it:
    // at the drawn sizes 2 * 16 + 96 = 128.
    this.height = this.list.y * 2 + this.list.height;
  }

  #send(): void {
    const { type, index, title } = this.#command;
    const values = title.map((_, place) => this.list.rowAt(place)?.lbInput.text);
    GmCtrl.gInst().CG_GM_CMD(Number(type), index, values.join('_'));
  }
}
