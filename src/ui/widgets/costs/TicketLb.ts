/*
 * Joins the layout `TicketLb` of the package `Common` to the behaviour of `CostLabel` and adds
 * nothing to it.
 */
import { component } from '@/layer/layout/component';
import type * as Common from '../Common.pkg';
import { CostLabel } from './CostLabel';

export class TicketLb extends component<typeof Common.TicketLb, CostLabel>('Common', 'TicketLb', CostLabel) {}
