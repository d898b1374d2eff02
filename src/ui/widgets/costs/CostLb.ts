/*
 * Joins the layout `CostLb` of the package `Common` to the behaviour of `CostLabel` and adds
 * nothing to it.
 */
import { component } from '@/layer/layout/component';
import type * as Common from '../Common.pkg';
import { CostLabel } from './CostLabel';

export class CostLb extends component<typeof Common.CostLb, CostLabel>('Common', 'CostLb', CostLabel) {}
