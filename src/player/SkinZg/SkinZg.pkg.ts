import { drawing, foot, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { INK, look } from '@/ui/look';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import { attributes } from '@/ui/widgets/parts';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { SkinZgHead as Head } from './SkinZgHead';

const cell = (index: number) => use<GridCom>('Common/GridCom', { at: [40 + 132 * index, 1000] });

export const SkinZgView = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      stage: use('Common/Stage', { at: [110, 160], size: [500, 500] }),
      spineComp: use<SpineCom>('Common/SpineCom', { at: [0, 0], untouchable: true }),
      littleStage: image('stand', { at: [546, 604], size: [160, 46] }),
      spineComp1: use<SpineCom>('Common/SpineCom', { at: [626, 632], scale: 0.48, untouchable: true }),
      titleImg: loader({ at: [24, 176], size: [88, 292], fit: 'scale' }),
      xqBt: use<IconBtn1>('Common/IconBtn1', { at: [616, 184], title: '详情', icon: 'function-details' }),
      videoBt: use<IconBtn1>('Common/IconBtn1', { at: [616, 304], title: '演示', icon: 'function-replay' }),
    }),
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 0, bottom: 0, title: '皮肤直购' }),
    timeLb: use<UILabel>('Common/TextPlate', { centerX: 0, top: 116 }),
    ...foot({
      panel: use('Common/Panel', { at: [8, 672], size: [704, 600] }),
      shelf: image('track', { at: [32, 696], size: [656, 172] }),
      list: list<Head>('SkinZg/SkinZgHead', {
        at: [48, 706],
        size: [624, 156],
        rows: 'across',
        gap: 24,
        align: 'middle',
        opaque: false,
      }),
      ...attributes(
        { at: [40, 880], width: 640, perLine: 3 },
        {
          attrLb0: 'life',
          attrLb1: 'attack',
          attrLb2: 'armour',
          attrLb3: 'life',
          attrLb4: 'attack',
          attrLb5: 'armour',
        },
      ),
      grid0: cell(0),
      grid1: cell(1),
      grid2: cell(2),
      grid3: cell(3),
      grid4: cell(4),
      buyLb: text({ ...look.body, fontSize: 22, at: [40, 1136] }),
      curLb: text({ ...look.itemName, fontSize: 44, lineHeight: 56, at: [40, 1166], size: [150, 56] }),
      oldLb: text({ ...look.body, at: [196, 1182], size: [96, 34], align: 'center' }),
      strike: drawing({ at: [198, 1198], size: [92, 3], shape: 'rectangle', color: INK }),
      buyBt: use<MainBtn>('Common/MainBtn', { at: [320, 1140], size: [360, 92], title: '购 买' }),
    }),
  },
});

export const SkinZgHead = layout({
  kind: 'button',
  toggle: 'radio',
  size: [112, 152],
  pivot: [0.5, 0.5],
  controllers: { selected: ['no', 'yes'] },
  children: {
    gridImg: loader({ at: [0, 0], size: [112, 112], fit: 'stretch' }),
    headImg: loader({ at: [8, 8], size: [96, 96] }),
    ring: image('cell-on', { at: [-6, -6], size: [124, 124], show: { selected: 'yes' } }),
    nameLb: text({
      ...look.cream,
      fontSize: 22,
      bold: true,
      at: [-8, 116],
      size: [128, 32],
      align: 'center',
    }),
  },
});
