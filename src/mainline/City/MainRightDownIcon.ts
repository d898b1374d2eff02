/*
 * Joins the MainRightDownIcon layout of the Common package to the behaviour of SystemEntry.
 */
import { component } from '@/layer/layout/component';
import type * as Common from './Common.pkg';
import { SystemEntry } from './SystemEntry';

export class MainRightDownIcon extends component<typeof Common.MainRightDownIcon, SystemEntry>(
  'Common',
  'MainRightDownIcon',
  SystemEntry,
) {}
