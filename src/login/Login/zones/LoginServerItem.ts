/*
 * Fills a row from a ZoneRecord: the flag picture, the zone's name, and the level, which goes into
 * the nested head rather than the row itself.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type * as Login from '../Login.pkg';
import { flagOf, type ZoneRecord } from './ZoneRecord';

/** A zone in which the account has a role. */
export class LoginServerItem extends component<typeof Login.LoginServerItem>(
  'Login',
  'LoginServerItem',
  UIButton,
) {
  setData(zone: ZoneRecord): void {
    this.flagImg.url = flagOf(zone);
    this.nameLb.text = zone.serverName;
    this.head.levelLb.text = zone.level;
  }
}
