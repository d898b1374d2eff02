/*
 * Joins the MainLeftDownIcon layout of the Common package to the behaviour of SystemEntry.
 */
import { component } from '@/layer/layout/component';
import type * as Common from './Common.pkg';
import { SystemEntry } from './SystemEntry';

export class MainLeftDownIcon extends component<typeof Common.MainLeftDownIcon, SystemEntry>(
  'Common',
  'MainLeftDownIcon',
  SystemEntry,
) {}
