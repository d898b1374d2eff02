import { text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { CostLb } from '@/ui/widgets/costs/CostLb';

const price = { size: [152, 44] } as const;
const button = { size: [312, 80] } as const;

/** What one draw and ten of them cost, on the page's panel. */
export const drawButtons = (deed: string) => ({
  cost_1: use<CostLb>('Common/CostLb', { ...price, at: [120, 946], show: { c1: 'priced' } }),
  txt_mianfei: text({
    ...look.section,
    text: '本次免费',
    at: [40, 950],
    size: [312, 34],
    align: 'center',
    show: { c1: 'free' },
  }),
  cost_10: use<CostLb>('Common/CostLb', { ...price, at: [448, 946] }),
  btn_fuhua1: use<ComBtn1>('Common/ComBtn1', { ...button, at: [40, 1000], title: `${deed}一次` }),
  btn_fuhua10: use<ComBtn0>('Common/ComBtn0', { ...button, at: [368, 1000], title: `${deed}十次` }),
});
