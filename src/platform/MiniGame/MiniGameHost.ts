/** What the mini-game interfaces of WeChat and Douyin have in common, as far as the game uses them. */
export interface MiniGameHost<Subscriptions> {
  getSetting(request: {
    readonly withSubscriptions: true;
    success(answer: {
      readonly subscriptionsSetting?: Subscriptions & { readonly mainSwitch: boolean };
    }): void;
  }): void;
  setClipboardData(request: { readonly data: string; success(): void }): void;
  onNetworkStatusChange(listener: (status: { readonly isConnected: boolean }) => void): void;
  onMemoryWarning(listener: () => void): void;
}
