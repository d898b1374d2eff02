import { host } from '@/layer/host/currentHost';
import { Singleton } from '@/layer/run';
import { LoginParams } from '../start/LoginParams';

/** Keeps texts on the device for the role, or for the account where a choice comes before the role. */
export class LocalStorageUtils extends Singleton {
  static readonly open_pro = 'open_pro';
  static readonly battle_speed = 'battle_speed';
  static readonly skipNew = 'skipNew';
  static readonly youli_aotu = 'youli_aotu';
  static readonly youli_aotu_data = 'youli_aotu_data';
  static readonly faxiang_skip = 'faxiang_skip';

  /** Empty until the role is known. */
  roleId = '';

  getItem(key: string): string | null {
    return host().store.getItem(this.#scoped(key));
  }

  setItem(key: string, text: string): void {
    host().store.setItem(this.#scoped(key), text);
  }

  removeItem(key: string): void {
    host().store.removeItem(this.#scoped(key));
  }

  setRoleId(id: string | number): void {
    this.roleId = String(id);
  }

  /** Whose the key is. */
  getRoleId(key: string): string {
    return key === LocalStorageUtils.skipNew ? LoginParams.gInst().uid : this.roleId;
  }

  #scoped(key: string): string {
    return `${this.getRoleId(key)}#${key}`;
  }
}
