import { foot, image, input, layout, list, loader, middle, row, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { CostLb } from '@/ui/widgets/costs/CostLb';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import type { YiShouCom } from '@/ui/widgets/pets/YiShouCom';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { SysTab } from '@/ui/widgets/tabs/SysTab';

const small = { kind: 'button', size: [56, 56], pivot: [0.5, 0.5], reach: [72, 72] } as const;

const markedDisc = (mark: string) => ({
  disc: image('disc-plain', { fill: 0 }),
  mark: image(mark, { centerX: 0, centerY: 0 }),
});

export const EditBtn = layout({ ...small, children: markedDisc('setting-edit') });
export const copyBtn = layout({ ...small, children: markedDisc('setting-copy') });

export const TitlePlaque = layout({
  kind: 'label',
  size: [300, 76],
  children: {
    plaque: image('title', { fill: 0 }),
    title: text({ ...look.title, left: 20, right: 20, top: 0, bottom: 0 }),
  },
});

/** A pet, and how many others it takes. */
export const ZhenRongGrid = layout({
  size: [112, 160],
  children: {
    grid: use<YiShouCom>('Common/YiShouCom'),
    itemGrid: use<GridCom>('Common/GridCom'),
    costLb: use<CostLb>('Common/CostLb', { at: [0, 116], scale: 0.5 }),
  },
});

const account = { right: 40, size: [168, 60] } as const;

/** The player's profile. */
export const SettingMain = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    baseBg: use<UILabel>('Setting/TitlePlaque', { centerX: 0, top: 32, title: '设置' }),
    backBtn: use<UIButton>('Common/CloseBtn', { right: 8, top: 24 }),
    ...middle({
      stand: image('stand', { centerX: 0, top: 600, size: [440, 185] }),
      roleSpine: use<UIRoleSpine>('Common/UIRoleSpine', { at: [360, 684], scale: 1.3, untouchable: true }),
      effComp: use<UIRoleSpine>('Common/UIRoleSpine', { at: [360, 684], scale: 1.3, untouchable: true }),
    }),
    ...foot({
      panel: use('Common/Panel', { at: [8, 808], size: [704, 464] }),
      setBtn: use<SysTab>('Common/SysTab', { at: [280, 776], selected: true, untouchable: true }),
      head: use<HeadCom>('Common/HeadCom', { at: [48, 864] }),
      nameText: text({ ...look.itemName, at: [168, 868], size: [200, 40] }),
      editNameFeild: input({ ...look.itemName, at: [168, 868], size: [200, 40], hidden: true }),
      editNameBtn: use<UIButton>('Setting/EditBtn', { at: [376, 856] }),
      idText: text({ ...look.body, at: [168, 920], size: [200, 34] }),
      copyBtn: use<UIButton>('Setting/copyBtn', { at: [376, 912] }),
      btn_qiehuan: use<ComBtn1>('Common/ComBtn1', { ...account, top: 844, title: '切换账号' }),
      zhuxiaozhanghaoBtn: use<ComBtn1>('Common/ComBtn1', {
        ...account,
        top: 912,
        title: '注销账号',
        hidden: true,
      }),
      quxiaozhuxiaozhanghaoBtn: use<ComBtn1>('Common/ComBtn1', {
        ...account,
        top: 912,
        title: '放弃注销',
        hidden: true,
      }),
      well: image('well', { at: [24, 980], size: [672, 128] }),
      noPets: text({ ...look.small, text: '尚无异兽出战', centerX: 0, top: 1030 }),
      zhenRongList: list<YiShouCom>('Common/YiShouCom', {
        at: [24, 980],
        size: [672, 128],
        rows: 'across',
        align: 'middle',
        gap: -3,
        padding: [6, 8],
        selection: 'none',
      }),
      ...row(
        { at: [72, 1120], room: 576, align: 'spread' },
        {
          zhuangBanBtn: use<IconBtn1>('Common/IconBtn1', { title: '装扮', icon: 'setting-looks' }),
          yinLiangBtn: use<IconBtn1>('Common/IconBtn1', { title: '音量', icon: 'setting-volume' }),
          duiHuanmaBtn: use<IconBtn1>('Common/IconBtn1', { title: '兑换码', icon: 'setting-code' }),
          kefuBtn: use<IconBtn1>('Common/IconBtn1', { title: '客服', icon: 'setting-service' }),
        },
      ),
      txt_yinshizhencei: text({
        ...look.onPicture,
        markup: true,
        left: 24,
        top: 772,
        text: '[color=#13e26f][u][url=qudaoyinshi]《隐私政策》[/url][/u][/color]',
      }),
    }),
  },
});
