import type { Classes } from '@/layer/classes';
import type { ComponentClass } from '@/layer/layout/component';
import type { UIComponent } from '@/layer/tree/UIComponent';
import type { UIObject } from '@/layer/tree/UIObject';
import type { ViewFguiBase } from './ViewFguiBase';

/** The bar of currencies that many screens carry. */
export interface TopItem extends UIObject {
  open(id: number): void;
  close(): void;
}

/** The frame of a screen, whose own close button and currency bar count first. */
export interface ScreenFrame extends UIObject {
  btnCloseBase?: UIObject;
  topItem?: TopItem;
  close?(): void;
}

/** What the view manager and the tab controllers look for on a screen or page; all of it may be absent. */
export interface Screen extends UIComponent {
  open?(data?: unknown): void;
  close?(arg?: unknown): void;
  /** Begins to listen, after each `open`, or ends it, before `close`. */
  registerEvent?(on: boolean): void;
  /**
   * Shows the state anew, where the player is: after a reconnection and on a new day. A screen without it opens again
   * with the same data, and keeps its tabs, its scroll positions and what is typed.
   */
  refresh?(): void;
  uiShow?(): void;
  uiHide?(): void;
  /** Replaces the default placement. */
  resize?(): void;
  baseBg?: ScreenFrame;
  actBaseBg?: ScreenFrame;
  btnCloseBase?: UIObject;
  topItem?: TopItem;
  /** The controller; set by the view manager. */
  base?: ViewFguiBase;
}

export interface ScreenClass extends ComponentClass<Screen> {
  readonly name: string;
  /** More to load before the screen is made: packages, or "bundle#path". */
  readonly uiRes?: readonly string[];
  /** Refuses to open, after showing a tip of its own. */
  checkOpen?(data: unknown): boolean;
}

/** Screens and pages that others ask for by name. */
export type ScreenName = {
  [Name in keyof Classes]: Classes[Name] extends ScreenClass ? Name : never;
}[keyof Classes];
