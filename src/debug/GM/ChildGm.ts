/*
 * Draws a command as a row and carries it out when its button is tapped. setData fills the fields
 * and must run first, since the handlers read the command and the tip that it stores. Typing asks
 * for suggestions where the command names a thing, and a tap on one remembers it. Sending tries an
 * action of the client first and otherwise passes the numbers and the joined fields to GmCtrl.
 */
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { DateUtil } from '@/core/time/DateUtil';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { type Command, CommandStyle } from './Command';
import type * as GM from './GM.pkg';
import { GmCtrl } from './GmCtrl';
import { localActions } from './localActions';
import { findNamed, type Suggestion, suggest } from './suggestions';
import type { ViewGmTip } from './ViewGmTip';

const { TYPE1_TOOP_EQUIP, TYPE3_NO_INPUT, TYPE4_TIMER, TYPE5_HUO_BI } = CommandStyle;

/** A command with up to two fields. */
export class ChildGm extends component<typeof GM.ChildGm>('GM', 'ChildGm') {
  #command!: Command;
  #tip!: ViewGmTip;
  /**
   * What was tapped last in the tip. It counts only while the field still holds its text.
   */
  #picked: Suggestion | undefined;

  override onConstruct(): void {
    this.lbInput.on(UIEvent.CHANGED, this.#suggest, this);
    this.btnSend.onClick(this.#send, this);
  }

  setData(command: Command, tip: ViewGmTip): void {
    this.#command = command;
    this.#tip = tip;
    this.#picked = undefined;
    const { style, title, text } = command;
    this.fieldCtrl.selectedPage = pageOf(command);
    this.lbTitle.text = title[0];
    this.lbTitle0.text = title[1];
    this.lbInput.text = momentFor(command) ?? text[0];
    this.lbInput0.text = text[1];
    this.btnSend.title = style === TYPE3_NO_INPUT ? '执行' : '发送';
  }

  get #namesThing(): boolean {
    return this.#command.style === TYPE1_TOOP_EQUIP || this.#command.style === TYPE5_HUO_BI;
  }

  get #texts(): string[] {
    const { text } = this.lbInput;
    return this.#command.title.length > 1 ? [text, this.lbInput0.text] : [text];
  }

  #suggest(): void {
    const { text } = this.lbInput;
    if (!this.#namesThing || !text) this.#tip.hide();
    else this.#tip.show(this.lbInput, suggest(this.#command.style, text), (one) => this.#pick(one));
  }

  #pick(suggestion: Suggestion): void {
    this.#picked = suggestion;
    this.lbInput.text = suggestion.text;
  }

  #send(): void {
    this.#tip.hide();
    const { type, index } = this.#command;
    // An action may stand for a whole type or for one command of it: type 3 with index 1 looks for
    // "3", then for "3_1".
    const act = localActions[type] ?? localActions[`${type}_${index}`];
    if (act) act(this.lbInput.text);
    else if (typeof type === 'number') this.#ask(type, index);
  }

  #ask(type: number, index: number): void {
    if (this.#namesThing) {
      const { text } = this.lbInput;
      // A name typed by hand has to be looked up. When nothing is found, nothing is sent.
      const thing = this.#picked?.text === text ? this.#picked : findNamed(this.#command.style, text);
      if (thing) GmCtrl.gInst().CG_GM_CMD(type, index, `${thing.code}_${this.lbInput0.text}`);
      return;
    }
    // Kept in the command rather than in the row, so that the next setData with it shows what was
    // sent. A moment from momentFor still goes first.
    this.#command.text = this.#texts;
    GmCtrl.gInst().CG_GM_CMD(type, index, this.#texts.join('_'));
  }
}

function pageOf({ style, title }: Command) {
  if (style === TYPE3_NO_INPUT) return 'none';
  if (style === TYPE4_TIMER) return 'wide';
  return title.length > 1 ? 'two' : 'one';
}

/**
 * Undefined without a time, and setData then falls back on the command's own text.
 */
function momentFor({ time }: Command): string | undefined {
  const { serverTime, openServerTime } = GlobalCtrl.gInst();
  // The server reads it again, with a single space.
  const [day, clock] = ['yyyy-mm-dd', 'hh:uu:ss'].map((format) => DateUtil.formatTime(serverTime, format));
  if (time === 'time') return `${day} ${clock}`;
  return time && DateUtil.formatTime(openServerTime, 'yyyy-mm-dd 00:00:00');
}
