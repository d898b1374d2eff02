/** What apps on Android and iOS put beside the game as "appBridge": messages by name, with a text, both ways. */
export interface MessageBridge {
  send(message: string, text?: string): void;
  /** Hears the app. */
  onMessage: ((message: string, text: string) => void) | null;
}
