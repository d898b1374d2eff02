import { image, list } from '@/layer/layout';
import type { RechargeBtn } from '../tabs/RechargeBtn';
import type { SysTab } from '../tabs/SysTab';

/**
 * The tabs of a place stand in the dock, as those of the city do.
 * Part of it lies below the edge of the screen. An empty dock lets touches through to what the screen has there.
 */
export const dock = {
  channel: image('dock', { left: 0, bottom: -32, size: [720, 144], hidden: true }),
  tabList: list<SysTab>('Common/SysTab', {
    left: 8,
    bottom: 12,
    size: [704, 80],
    rows: 'across',
    align: 'middle',
    opaque: false,
  }),
};

/** Pictures as tabs, for activities. */
export const pictureDock = {
  channel: image('dock', { left: 0, bottom: -16, size: [720, 144], hidden: true }),
  tabList: list<RechargeBtn>('Common/RechargeBtn', {
    left: 8,
    bottom: 8,
    size: [704, 112],
    rows: 'across',
    gap: 6,
    opaque: false,
  }),
};
