import { kindCalled } from '@/pets/YiShou/kinds';
import type { TableRows } from '@/tables/Tables';

export default {
  // The pet that comes with the first recharge.
  xtcs_206: [{ id: 201206, num: kindCalled('jiuwei') }],
} satisfies TableRows;
