/*
 * Lays out the page of kinds that can be raised, the dialog that raises many pets at once, and the
 * rows of that dialog. The code behind them selects controller pages by number, so the order of
 * the names matters: page 1 of state has to be 'groups', and page 1 of lines has to be 'two'.
 * Swapping them would show the empty tip beside a full list, or squeeze two lines of pets into
 * one.
 */
import { foot, image, layout, list, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { YiShouCom } from '@/ui/widgets/pets/YiShouCom';
import { belowCamps, camps, host, scene } from '../page.layout';
import type { YiJianShengXIngItem as Group } from './YiJianShengXIngItem';

/** The kinds that can get their fifth star here. */
export const ChildFuSangUpSatr = layout({
  size: [720, 1280],
  children: {
    ...scene,
    spineComp: host,
    ...foot({
      ...camps,
      heroList: list<YiShouCom>('Common/YiShouCom', belowCamps(364)),
      upBt: use<MainBtn>('Common/MainBtn', { at: [160, 1040], size: [400, 92], title: '一键升星' }),
    }),
  },
});

/** The pets that can be raised at once. */
export const YiJianShengXIngDlg = layout({
  size: [640, 800],
  controllers: { state: ['nobody', 'groups'] },
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '一键升星' }),
    list: list<Group>('FuSangShu/YiJianShengXIngItem', {
      at: [32, 104],
      size: [576, 544],
      virtual: true,
      rows: 'down',
      gap: 12,
      selection: 'none',
      show: { state: 'groups' },
    }),
    emptyComp: use<UILabel>('Common/EmptyTip', {
      at: [120, 288],
      title: '没有可升星的异兽',
      show: { state: 'nobody' },
    }),
    get_btn: use<MainBtn>('Common/MainBtn', { centerX: 0, bottom: 36, title: '升 星' }),
  },
});

/** Where the lines of pets stand; a single one stands in the middle. */
const [UPPER, MIDDLE, LOWER] = [18, 62, 106];

/**
 * While lines is 'one', a pet moves to MIDDLE whatever its own y is, and keeps its x. comp5 to
 * comp7 then share the places of comp2 to comp4, so 'one' suits three given kinds at most, which
 * is the limit that A_LINE sets in the row's class. The pets are untouchable, so they don't react
 * to taps themselves.
 */
const pet = (x: number, y = MIDDLE) =>
  use<YiShouCom>('Common/YiShouCom', {
    at: [x, y],
    when: { lines: { one: { at: [x, MIDDLE] } } },
    pivot: [0, 0],
    scale: 0.72,
    untouchable: true,
  });

/** What is given for a star, and who gets it. */
export const YiJianShengXIngItem = layout({
  size: [576, 204],
  controllers: { lines: ['one', 'two'] },
  children: {
    paper: image('row', { fill: 0 }),
    box: use<UIButton>('Common/CheckBox', { at: [16, 74], size: [56, 56], title: '' }),
    comp1: pet(84),
    comp2: pet(172, UPPER),
    comp3: pet(260, UPPER),
    comp4: pet(348, UPPER),
    comp5: pet(172, LOWER),
    comp6: pet(260, LOWER),
    comp7: pet(348, LOWER),
    go: image('go', { at: [444, 80], size: [32, 44] }),
    comp0: pet(484),
  },
});
