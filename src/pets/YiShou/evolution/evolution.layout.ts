/*
 * Lays out three pop-ups: the offer to evolve, the tapping screen and the rebirth. Keys such as
 * `btn_jinhua`, `bar_jindu` and `rebornBt` are the names by which the view classes reach their
 * parts, so a key renamed here has to be renamed there. `middle` and `row` are spread into the
 * same flat list of children, which is why the view finds the dots directly as `dian_0` to
 * `dian_3`.
 */
import { drawing, image, layout, list, middle, row, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UILabel } from '@/layer/widgets/UILabel';
import { CREAM, look } from '@/ui/look';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import { closeHint } from '@/ui/widgets/parts';
import type { YiShouCard } from '@/ui/widgets/pets/YiShouCard';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';

/** What a pet can turn into: the larger card, with light behind it. */
export const YiShouJinHuaView = layout({
  size: [688, 848],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '进化' }),
    light: image('effects/light-burst', { at: [216, 92], size: [456, 456] }),
    com_hero0: use<YiShouCard>('Common/YiShouCard', { at: [36, 202], untouchable: true }),
    next: image('go', { at: [274, 336], size: [52, 70] }),
    com_hero1: use<YiShouCard>('Common/YiShouCard', { at: [384, 154], scale: 1.3, untouchable: true }),
    com_cost: use<GridCom>('Common/GridCom', { centerX: 0, top: 580 }),
    plate: image('plate', { centerX: 0, top: 680, size: [120, 36] }),
    txt_num: text({
      ...look.cream,
      fontSize: 22,
      bold: true,
      centerX: 0,
      top: 680,
      size: [120, 34],
      align: 'center',
      verticalAlign: 'middle',
    }),
    btn_jinhua: use<MainBtn>('Common/MainBtn', { centerX: 0, top: 730, title: '进 化' }),
  },
});

/**
 * Hidden until the view plays it. It must let taps through: `shouzhi_txComp` at 470, 1096 lies
 * over `btn_add`, which spans 200 to 520 across and 1024 to 1128 down.
 */
const effect = (x: number, y: number) =>
  use<SpineEffComp>('Common/SpineEffComp', { at: [x, y], untouchable: true, hidden: true });
/**
 * Shared by the old and the new pet, so both stand on the same spot and the swap looks like a
 * change in place. The view shows one of them at a time.
 */
const portrait = use<SpineCom>('Common/SpineCom', { at: [360, 836], scale: 1.2, untouchable: true });
/**
 * The right wave is the left one mirrored about its own middle. The left spans 24 to 220 and the
 * right 500 to 696, so each keeps 24 from its edge of the 720 wide screen.
 */
const wave = { size: [196, 410], untouchable: true } as const;
/**
 * Four of these with three gaps of 16 take 4 × 24 + 3 × 16 = 144, from 288 to 432, which puts
 * their middle at 360, that of the screen.
 */
const pearl = image('pearl', { size: [24, 24] });

/** Nothing but the pet, the light, and the bar that taps fill. */
export const YiShouJinHuaTxView = layout({
  size: [720, 1280],
  opaque: false,
  children: {
    shade: drawing({ fill: 0, shape: 'rectangle', color: '#0f2823', alpha: 0.85, untouchable: true }),
    ...middle({
      sun: use('Common/Sun', { at: [150, 378], scale: 1.43, pivot: [0.5, 0.5], untouchable: true }),
      waveLeft: image('effects/light-rise', { ...wave, at: [24, 476] }),
      waveRight: image('effects/light-rise', { ...wave, at: [500, 476], pivot: [0.5, 0.5], scale: [-1, 1] }),
      spineCompOld: portrait,
      spineCompNew: portrait,
      jindu_txComp: effect(360, 588),
      txComp: effect(360, 588),
      img_jinhuazhong: text({
        ...look.title,
        fontSize: 64,
        lineHeight: 80,
        letterSpacing: 8,
        color: CREAM,
        text: '进化中',
        at: [160, 176],
        size: [400, 80],
      }),
      ...row({ at: [288, 268], gap: 16 }, { dian_0: pearl, dian_1: pearl, dian_2: pearl, dian_3: pearl }),
      bar_jindu: use<UIBar>('Common/BarCom2', { at: [120, 960], size: [480, 32] }),
      btn_add: use<MainBtn>('Common/MainBtn', { at: [200, 1024], size: [320, 104], title: '注 灵' }),
      shouzhi_txComp: effect(470, 1096),
    }),
    hint: { ...closeHint, bottom: 72, hidden: true },
  },
});

/** What a pet gives back when it begins anew. */
export const YiShoRebornSkin = layout({
  size: [640, 488],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '重生' }),
    nameLb: text({
      ...look.body,
      at: [48, 104],
      size: [544, 72],
      align: 'center',
      verticalAlign: 'middle',
    }),
    list: list<GridCom>('Common/GridCom', {
      at: [48, 200],
      size: [544, 128],
      rows: 'across',
      align: 'middle',
      gap: 16,
      selection: 'none',
    }),
    rebornBt: use<MainBtn>('Common/MainBtn', { centerX: 0, bottom: 40, title: '重 生' }),
  },
});
