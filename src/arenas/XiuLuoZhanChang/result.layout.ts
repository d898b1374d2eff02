/*
 * Lays out the result of a battle: the change of rank on top, both fighters side by side, then the
 * rewards and a button to confirm. The rank text starts as "unchanged", which stands until it is
 * replaced.
 */
import { image, layout, list, middle, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { GridCom } from '@/ui/widgets/items/GridCom';

/**
 * Shared so that both heads are equally large.
 */
const head = { scale: 1.4 } as const;
/**
 * Centred in 256, so names of different length stay under their heads: the columns span 56 to 312
 * and 408 to 664.
 */
const name = { ...look.itemName, fontSize: 28, size: [256, 40], align: 'center' } as const;

/** After every battle of the rank-swap arena. */
export const XiuLuoZhanChangJieSuanView = layout({
  size: [720, 1280],
  opaque: false,
  children: middle({
    txt_rankAdd: text({
      ...look.sign,
      text: '排名未变',
      at: [56, 576],
      size: [608, 60],
    }),
    com_myhead: use<HeadCom>('Common/HeadCom', { ...head, at: [136, 672] }),
    com_enemyhead: use<HeadCom>('Common/HeadCom', { ...head, at: [488, 672] }),
    versus: use('JieSuan/Versus', { at: [316, 676] }),
    txt_myname: text({ ...name, at: [56, 804] }),
    txt_enemyname: text({ ...name, at: [408, 804] }),
    left: image('rule-l', { at: [56, 890] }),
    descLb: text({ ...look.section, text: '获得奖励', centerX: 0, top: 880 }),
    right: image('rule-r', { at: [452, 890] }),
    rewardList1: list<GridCom>('Common/GridCom', {
      at: [56, 928],
      size: [608, 112],
      rows: 'across',
      align: 'middle',
      gap: 12,
      selection: 'none',
    }),
    btn_sure: use<ComBtn0>('Common/ComBtn0', { at: [200, 1120], size: [320, 80], title: '确定' }),
  }),
});
