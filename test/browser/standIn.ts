/**
 * Puts fake bridges into the page, so that the game finds the app or mini game platform it would
 * run in. The chosen name decides which globals are set and which page parameters are added. Calls
 * from the game are noted in the global `heard`, where a test can read them, and logins are
 * answered with a made-up account.
 */
export type AppName = 'Android' | 'iOS' | 'HarmonyOS' | 'wechat' | 'douyin' | 'site';

declare global {
  /** The latest of each call and message to the app, by its name. */
  var heard: Record<string, unknown>;
}

/** Stands beside the game for the app around it. It runs in the page, and so brings all that it needs. */
export function standIn(app: AppName): void {
  const account = { platformName: 'kova', platform: 'app', version: 5 };
  globalThis.heard = {};
  const note = (name: string, details: unknown) => {
    heard[name] = details;
  };
  /** Notes every call, and answers those that it knows. */
  const noting = (answers: object): object =>
    new Proxy<Record<string, unknown>>(
      { ...answers },
      {
        // A known name gives its answer as it stands, and that call leaves no note. Any other name
        // gives a function that notes its first argument, so the game may call methods that nobody
        // listed.
        get: (known, name) =>
          (typeof name === 'string' && known[name]) || ((details: unknown) => note(String(name), details)),
      },
    );

  const appBridge = {
    // Does nothing until the game puts its own function here.
    onMessage: (_message: string, _text: string) => {},
    send(message: string, text?: string) {
      note(message, text && JSON.parse(text));
      const reply = { ...account, unionUid: 'lin', loginToken: 'secret' };
      // The reply comes after send has returned, as from a real app, and onMessage is looked up
      // only then, so the game's own function gets it.
      if (message === 'sdkLogin') setTimeout(() => appBridge.onMessage(message, JSON.stringify(reply)));
    },
  };
  const harmonyApp = {
    call(_class: string, method: string, text: string) {
      note(method, text && JSON.parse(text));
      // Read at each call, since the game sets this object itself.
      const { harmonyosNextPlatform: game } = globalThis as unknown as {
        harmonyosNextPlatform: { sdkLogin(reply: object): void };
      };
      const reply = { ...account, uid: 'lin', login_token: 'secret' };
      if (method === 'entry/loginSdk') setTimeout(() => game.sdkLogin(reply));
    },
  };
  const service = noting({ getDeviceUUid: () => 'device' });
  const kovaH5Sdk = noting({
    // Unlike the two bridges above, this one answers at once, within the call.
    login: (done: (code: number, account: object) => void) => done(0, { uid: 'lin', token: 'secret' }),
    getDeviceUUid: () => {},
    role: noting({}),
  });
  const inMiniGame = (platform: string) => ({ runsIn: 'miniGame', platform, platformName: platform });
  // Built for all apps, but only the chosen pair is put into the page.
  const apps: Record<AppName, [globals: object, params: object]> = {
    Android: [{ appBridge }, { runsIn: 'Android' }],
    iOS: [{ appBridge }, { runsIn: 'iOS' }],
    HarmonyOS: [{ harmonyApp }, { runsIn: 'HarmonyOS' }],
    wechat: [{ SDK_kq: service, wx: noting({ getAccountInfoSync: () => ({}) }) }, inMiniGame('wechat_kova')],
    douyin: [{ SDK_kq: service, tt: noting({ getEnvInfoSync: () => ({}) }) }, inMiniGame('bytedance_kova')],
    site: [{ kovaH5Sdk }, { platformName: 'kova' }],
  };
  const [globals, params] = apps[app];
  // Parameters that the page already has are kept, except where the app brings its own under the
  // same name.
  Object.assign(globalThis, globals, { params: { ...globalThis.params, ...params } });
}
