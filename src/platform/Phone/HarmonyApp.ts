/** What apps on HarmonyOS put beside the game as "harmonyApp": calls into their classes. */
export interface HarmonyApp {
  call(className: string, method: string, text: string, isSynchronous: boolean): void;
}
