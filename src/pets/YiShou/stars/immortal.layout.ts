import { image, layout, list, loader, text, use } from '@/layer/layout';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { look } from '@/ui/look';
import { closeHint } from '@/ui/widgets/parts';
import type { YiShouCom } from '@/ui/widgets/pets/YiShouCom';
import type { RewardComp } from '@/ui/widgets/rewards/RewardComp';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type { YsActiveXianJieSuccItem as Bonus } from './YsActiveXianJieSuccItem';

/** An immortal step is taken. */
export const YsActiveXianJieSucc = layout({
  size: [720, 984],
  opaque: false,
  children: {
    paper: image('pop', { left: 32, right: 32, top: 516, bottom: 0 }),
    grid: use<YiShouCom>('Common/YiShouCom', { at: [216, 572] }),
    iconImg: loader({ at: [388, 572], size: [112, 112] }),
    list: list<Bonus>('YiShou/YsActiveXianJieSuccItem', {
      at: [80, 704],
      size: [560, 248],
      rows: 'down',
      gap: 6,
      selection: 'none',
    }),
    comp: use<RewardComp>('Reward/RewardComp', { at: [0, 0] }),
    hint: closeHint,
  },
});

/** How much more of an attribute there is. */
export const YsActiveXianJieSuccItem = layout({
  size: [560, 56],
  pivot: [0.5, 0.5],
  controllers: { c1: ['life', 'attack', 'armour', 'ward'] },
  children: {
    well: image('well', { fill: 0, alpha: 0.35 }),
    icon: image('attribute-life', {
      at: [16, 10],
      size: [36, 36],
      when: {
        c1: {
          attack: { sprite: 'attribute-attack' },
          armour: { sprite: 'attribute-armour' },
          ward: { sprite: 'attribute-ward' },
        },
      },
    }),
    nameLb: text({
      ...look.body,
      text: '生命加成',
      at: [64, 0],
      size: [200, 56],
      verticalAlign: 'middle',
      when: {
        c1: { attack: { text: '攻击加成' }, armour: { text: '物防加成' }, ward: { text: '法防加成' } },
      },
    }),
    attrLb0: text({
      ...look.section,
      fontSize: 26,
      color: ColorUtil.GREEN,
      at: [360, 0],
      size: [180, 56],
      align: 'right',
      verticalAlign: 'middle',
    }),
    spineComp: use<SpineEffComp>('Common/SpineEffComp', { at: [540, 28], untouchable: true }),
  },
});
