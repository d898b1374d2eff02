/** How a command is drawn, and how its text is put together. */
export enum CommandStyle {
  /** Names an item or a piece of equipment. */
  TYPE1_TOOP_EQUIP = 1,
  TYPE2_INPUT,
  TYPE3_NO_INPUT,
  /** A date and a time need a wide field. */
  TYPE4_TIMER,
  TYPE5_HUO_BI,
}

export interface Command {
  readonly style: CommandStyle;
  /** The command's number, or a word for what the client does by itself. */
  readonly type: number | string;
  readonly index: number;
  /** One for each field. */
  readonly title: readonly string[];
  /** What the fields hold at first, and what was sent last. */
  text: readonly string[];
  /** The first field holds the server's time, or the beginning of its first day. */
  readonly time?: 'time' | 'openTime';
}
