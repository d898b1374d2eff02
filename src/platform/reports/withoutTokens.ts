/** A host's reply as logs may show it. */
export function withoutTokens(reply: unknown): string {
  return JSON.stringify(reply, (name, value) => (/token/i.test(name) ? '***' : value)) ?? '';
}
