/*
 * Sends a request through fetch and reads the whole body as text; the optional time limit covers
 * both, and error statuses still resolve.
 */
import type { HttpReply, HttpRequest } from './Host';

export async function requestByFetch({ address, limitMs, ...request }: HttpRequest): Promise<HttpReply> {
  const signal = limitMs === undefined ? null : AbortSignal.timeout(limitMs);
  const reply = await fetch(address, { ...request, signal });
  return { status: reply.status, statusText: reply.statusText, text: await reply.text() };
}
