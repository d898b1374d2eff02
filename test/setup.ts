// The renderer's modules look at the browser's name while they load; Node 20 has none.
globalThis.navigator ??= { userAgent: 'node' } as Navigator;
