import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { LoginParams } from '@/core/start/LoginParams';
import { platform } from '@/core/start/platformFront';
import { LocalStorageUtils } from '@/core/storage/LocalStorageUtils';
import { registeredClasses } from '@/layer/classes';
import { GmCtrl } from './GmCtrl';

/** What the client does by itself, by a command's type, or its type and index. */
export const localActions: Readonly<Record<string, (text: string) => void>> = {
  Gm: sendLine,
  openPro: switchLog,
  openConsole: switchConsole,
  YingCangUI: switchEntries,
  YingCangGM: hideDebugButton,
  '5_9999': showClass,
};

/** "12_3_abc_d" sends the command 12, 3 with the text "abc_d". */
function sendLine(line: string): void {
  const [, gmType, sysType, content = ''] = /^(\d+)_(\d+)_(.*)$/.exec(line) ?? [];
  if (gmType) GmCtrl.gInst().CG_GM_CMD(Number(gmType), Number(sysType), content);
}

/** Whether the server's messages are logged; the role's next login remembers it. */
function switchLog(): void {
  const params = LoginParams.gInst();
  params.isOpenPro = !params.isOpenPro;
  LocalStorageUtils.gInst().setItem(LocalStorageUtils.open_pro, params.isOpenPro ? '1' : '0');
}

function switchConsole(): void {
  const ctrl = GmCtrl.gInst();
  ctrl.isConsoleOpen = !ctrl.isConsoleOpen;
  platform()?.openConsole(ctrl.isConsoleOpen);
}

function switchEntries(): void {
  const ctrl = GmCtrl.gInst();
  ctrl.GMYingChangUI = !ctrl.GMYingChangUI;
  GameWorld.control.notify(MsgType.gm_yingchangUI);
}

function hideDebugButton(): void {
  GmCtrl.gInst().GMYingChangGM = true;
  GameWorld.control.notify(MsgType.gm_show_or_hide);
}

/** Makes a class of the game reachable from the browser's console; what the browser itself names so stays. */
function showClass(name: string): void {
  const Class = [...registeredClasses()].find((one) => one.name === name);
  if (Class && !(name in globalThis)) Object.assign(globalThis, { [name]: Class });
}
