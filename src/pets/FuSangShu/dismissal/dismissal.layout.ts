import { foot, group, layout, list, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import type { YiShouSelectComp } from '@/pets/YiShou/YiShouSelectComp';
import { look } from '@/ui/look';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { ThingBtn } from '@/ui/widgets/buttons/ThingBtn';
import { goods } from '@/ui/widgets/parts';
import { belowCamps, camps, host, scene } from '../page.layout';

/** Pets of few stars, and what they give when they are dismissed. */
export const ChildFuSangBingJie = layout({
  size: [720, 1280],
  children: {
    ...scene,
    spineComp: host,
    ...foot({
      shop_btn: use<ThingBtn>('Common/ThingBtn', { at: [616, 432], title: '兵解商店', icon: 'items/pouch' }),
      ...camps,
      heroList: list<YiShouSelectComp>('Common/YiShouSelectComp', { ...belowCamps(264), virtual: true }),
      emptyTip: use<UILabel>('Common/EmptyTip', { at: [160, 692], title: '没有可兵解的异兽', hidden: true }),
      boxBt: use<UIButton>('Common/CheckBox', { at: [40, 956], title: '自动兵解' }),
      numLb: text({ ...look.section, at: [280, 962], size: [150, 44], verticalAlign: 'middle' }),
      getGroup: group(),
      returns: text({
        ...look.label,
        text: '可得',
        at: [440, 962],
        size: [56, 44],
        verticalAlign: 'middle',
        group: 'getGroup',
      }),
      getList: { ...goods([500, 938], 2, 88), group: 'getGroup' },
      quickBt: use<ComBtn1>('Common/ComBtn1', { at: [40, 1046], size: [264, 80], title: '全部选择' }),
      bjBt: use<MainBtn>('Common/MainBtn', { at: [328, 1040], size: [352, 92], title: '兵 解' }),
    }),
  },
});
