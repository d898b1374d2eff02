import { guarded } from '@/layer/guarded';
import { Singleton } from '@/layer/run';
import { ReddotConst } from './ReddotConst';
import { type Badge, type ReddotKey, ReddotVo } from './ReddotVo';

/** What a dot shows, or the rule for what hangs on the day or on anything else that another message tells. */
export type ReddotValue = number | boolean | (() => number | boolean);

interface BadgedRows {
  rowAt(index: number): { readonly redImg: Badge } | null;
}

/** The tree of red dots. A number and its digits as a text are one key. */
export class ReddotMgr extends Singleton {
  #voMap = new Map<string, ReddotVo>();
  #keyOfBadge = new WeakMap<Badge, ReddotKey>();
  /** The dots that follow a rule. */
  #rules = new Map<string, () => number | boolean>();

  constructor() {
    super();
    for (const [parent, children] of ReddotConst) this.initKey(parent, children);
  }

  static setValue(key: ReddotKey, value: ReddotValue): void {
    ReddotMgr.gInst().setValue(key, value);
  }

  static getValue(key: ReddotKey): number {
    return ReddotMgr.gInst().getValue(key);
  }

  static registerEvent(on: boolean, key: ReddotKey, badge: Badge | null | undefined): void {
    ReddotMgr.gInst().registerEvent(on, key, badge);
  }

  /** A dot for each row of a list, mostly of tabs. */
  static registerRows(on: boolean, keys: readonly ReddotKey[], list: BadgedRows): void {
    keys.forEach((key, index) => {
      ReddotMgr.registerEvent(on, key, list.rowAt(index)?.redImg);
    });
  }

  /** Links children under a parent. Its dot follows from their next change on. */
  initKey(parentKey: ReddotKey, childKeys: readonly ReddotKey[]): void {
    for (const childKey of childKeys) this.#link(parentKey, childKey);
  }

  /** Links a child under a parent, whose dot follows at once. */
  add(parentKey: ReddotKey, childKey: ReddotKey): void {
    if (String(parentKey) !== String(childKey) && this.#link(parentKey, childKey)) this.refresh(parentKey);
  }

  remove(parentKey: ReddotKey, childKey: ReddotKey): void {
    const parent = this.#node(parentKey);
    const child = this.getVoByKey(childKey);
    if (!child || !parent.childrenVoList.includes(child)) return;
    parent.childrenVoList.splice(parent.childrenVoList.indexOf(child), 1);
    child.parentVoList.splice(child.parentVoList.indexOf(parent), 1);
    this.refresh(parentKey);
  }

  /** Brings a parent in line with its children. */
  refresh(key: ReddotKey): void {
    const node = this.getVoByKey(key);
    node?.setValue(node.hasLitChild ? 1 : 0);
  }

  /** 0 puts a dot out, unless a dot below it is lit; `force` does so all the same. The latest word counts. */
  setValue(key: ReddotKey, value: ReddotValue, force = false): void {
    const isRule = typeof value === 'function';
    if (isRule) this.#rules.set(String(key), value);
    else this.#rules.delete(String(key));
    this.#node(key).setValue(Number(isRule ? value() : value), force);
  }

  /** Everything has been told anew: the rules may say something else now. */
  followRules(): void {
    for (const [key, rule] of [...this.#rules]) guarded(() => this.#node(key).setValue(Number(rule())));
  }

  getValue(key: ReddotKey): number {
    return this.getVoByKey(key)?.value ?? 0;
  }

  /** Lets a badge follow a dot, or no dot any more. */
  registerEvent(on: boolean, key: ReddotKey, badge: Badge | null | undefined): void {
    if (on) this.register(key, badge);
    else this.unregister(badge);
  }

  /** A badge follows one dot at a time; `force` binds it anew although it follows this one already. */
  register(key: ReddotKey, badge: Badge | null | undefined, force = false): void {
    if (!badge || badge.disposed) return;
    if (!force && String(this.#keyOfBadge.get(badge)) === String(key)) return;
    this.unregister(badge);
    this.#node(key).addDis(badge);
    this.#keyOfBadge.set(badge, key);
  }

  unregister(badge: Badge | null | undefined): void {
    if (!badge) return;
    const key = this.#keyOfBadge.get(badge);
    if (key === undefined) return;
    this.getVoByKey(key)?.removeDis(badge);
    this.#keyOfBadge.delete(badge);
  }

  getVoByKey(key: ReddotKey, create = false): ReddotVo | undefined {
    return create ? this.#node(key) : this.#voMap.get(String(key));
  }

  #node(key: ReddotKey): ReddotVo {
    const known = this.#voMap.get(String(key));
    if (known) return known;
    const node = new ReddotVo(key);
    this.#voMap.set(String(key), node);
    return node;
  }

  /** Whether the link is new. */
  #link(parentKey: ReddotKey, childKey: ReddotKey): boolean {
    const parent = this.#node(parentKey);
    const child = this.#node(childKey);
    if (parent.childrenVoList.includes(child)) return false;
    parent.childrenVoList.push(child);
    child.parentVoList.push(parent);
    return true;
  }
}
