/*
 * Shows pages of debug commands and lets the server's answer about its time flow back into them.
 * The command file is loaded once at construction and may arrive before or after the screen opens,
 * so both moments draw. The tab controller's index picks the page, and the page number decides
 * which of two lists shows it.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { MainManager } from '@/core/start/MainManager';
import { ModuleDef } from '@/core/start/ModuleDef';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type { Of } from '@/protocol/message';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { Command } from './Command';
import type { CommandFile } from './commandFile';
import type { SC_98 } from './GM.messages';
import type * as GM from './GM.pkg';

/**
 * Place of the server's page among the file's groups; it must follow the order in commandFile.
 */
const SERVERS = 2;
/** From this page on, commands have many fields. */
const ACTIVITIES = 5;

/** Developers give themselves what they need, and change the server's time and days. */
@OrvaneViewReg(UIConstEnum.GM)
export class ViewGmPanel extends component<typeof GM.ViewGmPanel>('GM', 'ViewGmPanel') {
  #pages: readonly (readonly Command[])[] = [];

  override onConstruct(): void {
    this.btn_openView.onClick(() => ViewMgr.open(UIConstEnum.GmTest));
    MainManager.gInst().resManager.loadAsset(ModuleDef.GAME_Login, 'gm', 'data', null, (_error, file) => {
      if (!file) return;
      // A group's place in the file becomes its page number; its title is dropped here.
      this.#pages = (file.data as CommandFile).groups.map(({ data }) => data);
      this.#draw();
    });
  }

  open(): void {
    this.baseBg.setData();
    this.openDay.text = `开服天数：${GlobalCtrl.gInst().openDays}`;
    this.c1.selectedIndex = 0;
    // Drawn directly, so the first page appears whether or not setting the index changed it.
    this.#draw();
  }

  close(): void {
    // A missing role or a levelchange of 0 opens nothing.
    const level = RoleCtrl.gInst().getRoleInfo()?.levelchange;
    if (level) ViewMgr.open(UIConstEnum.levelUp_show, level);
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.GMfuwuqiTime_complete, this.#showAnswer, this);
    if (on) this.c1.on(UIEvent.STATE_CHANGED, this.#turn, this);
    else this.c1.off(UIEvent.STATE_CHANGED, this.#turn, this);
  }

  #turn(): void {
    this.list.scroll.toStart();
    this.#draw();
  }

  #draw(): void {
    this.tip.hide();
    const page = this.c1.selectedIndex;
    // Pages 0 to 4 share the plain list, whose rows also get the tip; page 5 fills the activity
    // list without it. A page not loaded yet shows as empty.
    if (page < ACTIVITIES) this.#show(page);
    else this.activityList.show(this.#pages[page] ?? [], (row, command) => row.setData(command));
  }

  #show(page: number): void {
    this.list.show(this.#pages[page] ?? [], (row, command) => row.setData(command, this.tip));
  }

  /** What the server tells stands in the first two commands about its time. */
  #showAnswer({ content }: Of<typeof SC_98>): void {
    // Only the first text is replaced, by a new array, and further texts stay: ['0'] becomes
    // [content]. Before the file is loaded there is nothing to change.
    for (const command of this.#pages[SERVERS]?.slice(0, 2) ?? [])
      command.text = [content, ...command.text.slice(1)];
    this.#show(SERVERS);
  }
}
