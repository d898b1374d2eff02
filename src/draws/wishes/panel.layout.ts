/*
 * Supplies parts that a page of a draw with a wish spreads into its own children: fixed doors, and
 * buttons whose titles are built from the page's verb. Positions are those of the whole page.
 * Since cost_1 and txt_mianfei take turns by c1, such a page needs a controller c1 with the pages
 * free and priced.
 */
import { text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { ThingBtn } from '@/ui/widgets/buttons/ThingBtn';
import type { CostLb } from '@/ui/widgets/costs/CostLb';

/**
 * Each price is centred over its button: 120 + 76 and 40 + 156 both give 196, and for ten draws
 * both give 524.
 */
const price = { size: [152, 44] } as const;
const button = { size: [312, 80] } as const;

/** Where the chances are told, and the ways to the gifts and the shop. */
export const hallDoors = {
  txt_qudaoyq: text({
    ...look.onPicture,
    text: '召唤概率详见玩法说明',
    centerX: 0,
    top: 212,
    size: [400, 28],
    align: 'center',
  }),
  btn_libao: use<ThingBtn>('Common/ThingBtn', { at: [16, 236], title: '礼包', icon: 'items/giftbox' }),
  btn_shop: use<ThingBtn>('Common/ThingBtn', { at: [16, 352], title: '商店', icon: 'items/pouch' }),
} as const;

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
