/*
 * Fills a row with the flag and name of a zone; having no head, it leaves the level of a record
 * unshown, unlike LoginServerItem.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type * as Login from '../Login.pkg';
import { flagOf, type ZoneRecord } from './ZoneRecord';

/** A zone of a group. */
export class LoginServerItem1 extends component<typeof Login.LoginServerItem1>(
  'Login',
  'LoginServerItem1',
  UIButton,
) {
  setData(zone: ZoneRecord): void {
    this.flagImg.url = flagOf(zone);
    this.nameLb.text = zone.serverName;
  }
}
