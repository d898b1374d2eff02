import { host } from '@/layer/host/currentHost';
import { parseJson } from '../utils/parseJson';

type Key = string | null | undefined;

/** Keeps a role's choices on the device, each role's apart. */
export class SaveDataManager {
  /** Empty until the role is known. */
  #role = '';

  setUser(id: string | number): void {
    this.#role = String(id);
  }

  /** Objects are kept as JSON; no value removes the key. */
  set(key: Key, value?: unknown): void {
    const scoped = this.#scoped(key);
    if (scoped === null) return;
    if (value === undefined || value === null) {
      console.warn('存储的值为空，则直接移除该存储');
      host().store.removeItem(scoped);
      return;
    }
    const text = toText(value);
    if (text !== undefined) host().store.setItem(scoped, text);
  }

  get(key: Key, absent: string | null = ''): string | null {
    const scoped = this.#scoped(key);
    return scoped === null ? null : (host().store.getItem(scoped) ?? absent);
  }

  /** A stored "0" counts; any other text that reads as 0, or as no number, gives the default. */
  getNumber(key: Key, absent = 0): number {
    const text = this.get(key);
    return text === '0' ? 0 : Number(text) || absent;
  }

  /** Whether anything is stored, be it "false" or "0". */
  getBoolean(key: Key): boolean {
    return Boolean(this.get(key));
  }

  getJson<T>(key: Key, absent?: T): T | undefined {
    return (parseJson(this.get(key) ?? '') || absent) as T | undefined;
  }

  remove(key: Key): void {
    const scoped = this.#scoped(key);
    if (scoped !== null) host().store.removeItem(scoped);
  }

  /** Everything on the device, other roles included. */
  clear(): void {
    host().store.clear();
  }

  #scoped(key: Key): string | null {
    if (key) return `${this.#role}_${key}`;
    console.warn('存储的key不能为空');
    return null;
  }
}

function toText(value: unknown): string | undefined {
  if (typeof value === 'function') {
    console.warn('储存的值不能为方法');
    return undefined;
  }
  if (typeof value !== 'object') return String(value);
  try {
    return JSON.stringify(value);
  } catch {
    console.warn('解析失败，str = ', value);
    return undefined;
  }
}
