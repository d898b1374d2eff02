/*
 * Puts wrappers in place of the console's log, warn and error, which print through the saved
 * originals and then tell the hooks the line. Go sets them up and endRun takes them away. The
 * saved originals also serve as the sign that the wrappers are in place. Reset drops the hooks but
 * leaves the wrappers.
 */
import { ZYRRoot } from '@/core/coroutine/ZYRRoot';
import { ZYRTypeCheck } from '@/core/coroutine/ZYRTypeCheck';
import { perRun, type RunMember } from '@/layer/run';

export enum ZYRLogType {
  Log = 1,
  Warn = 2,
  Error = 3,
}

type Hook = (type: ZYRLogType, line: string) => void;

const LEVELS = [
  ['log', ZYRLogType.Log],
  ['warn', ZYRLogType.Warn],
  ['error', ZYRLogType.Error],
] as const;

/** Lets others read the console's lines. */
export class ZYRLog implements RunMember {
  static get I(): ZYRLog {
    return perRun(ZYRLog);
  }

  #hooks: Hook[] = [];
  #saved: Pick<Console, 'log' | 'warn' | 'error'> | null = null;

  AddHook(hook: Hook): void {
    this.#hooks.push(hook);
  }

  Reset(): void {
    this.#hooks = [];
  }

  Go(): void {
    this.HookConsoleFuncs();
  }

  endRun(): void {
    this.UnHookConsoleFuncs();
  }

  HookConsoleFuncs(): void {
    // A second hooking would save the wrappers as if they were the originals, and each line would
    // be printed and told twice.
    if (this.#saved) return;
    const { log, warn, error } = console;
    const saved = { log, warn, error };
    this.#saved = saved;
    for (const [level, type] of LEVELS) {
      console[level] = (...items: unknown[]) => {
        const shown = items.map(toShown);
        saved[level](...shown);
        // Hooks get the items joined without spaces: "a" and 1 become "a1".
        this.#tell(type, shown.join(''));
      };
    }
  }

  UnHookConsoleFuncs(): void {
    // With nothing saved this copies nothing, so unhooking twice does no harm.
    Object.assign(console, this.#saved);
    this.#saved = null;
  }

  /** What the hooks log themselves is not told again. */
  #tell(type: ZYRLogType, line: string): void {
    this.UnHookConsoleFuncs();
    const { steppedManager } = ZYRRoot.I;
    // Errors alone also name the manager being stepped, if there is one.
    const origin = type === ZYRLogType.Error && steppedManager ? `\nconame:${steppedManager}` : '';
    for (const hook of this.#hooks) hook(type, line + origin);
    this.HookConsoleFuncs();
  }
}

/** Records as texts, and addresses so that no console makes links of them. */
function toShown(item: unknown): unknown {
  const shown = ZYRTypeCheck.isObject(item) || Array.isArray(item) ? describe(item) : item;
  const text = String(shown);
  // Items without an address keep their type, so a number reaches the console as a number.
  // "https:" doesn't contain "http:", so the first replacement leaves it for the second.
  return text.includes('http') ? text.replaceAll('http:', 'h:').replaceAll('https:', 'hs:') : shown;
}

function describe(item: object): string {
  const name = ZYRTypeCheck.GetClassName(item);
  // Instances of named classes are told by name alone, without their contents.
  if (name && name !== 'Object') return `class ${name}`;
  try {
    // Throws on circular records, for which the plain text form has to do.
    return JSON.stringify(item);
  } catch {
    return String(item);
  }
}
