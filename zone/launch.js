// Runs in the page before the game: what an embedding site would hand over, with an account that stays.
{
  const KEY = 'local-zone-account';
  const uid = localStorage?.getItem(KEY) ?? `player-${crypto.getRandomValues(new Uint32Array(1))[0]}`;
  localStorage?.setItem(KEY, uid);
  globalThis.params = {
    uid,
    account: uid,
    serverHttpUrl: `${location.origin}/servers`,
    webServer: location.origin,
    accountServer: location.origin,
    signingKey: 'localzone',
    testerToken: 'qmvz',
    debugWord: '展开XW',
  };
}
