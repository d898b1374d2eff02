/*
 * Describes the login screen and the pieces that only it uses: the drifting figures, the zone
 * button, the enter button and the consent box. LoginView puts them together and sorts its
 * controls into groups, which the view shows or hides as a whole. The figures are a layout of
 * their own with a central pivot, so that fillScreen can scale them about their middle without
 * touching the controls.
 */
import { group, image, input, layout, loader, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import { CREAM, look } from '@/ui/look';
import type { LoadingBar } from '../loading/LoadingBar';

/** What stands in front of the background and grows with it. */
export const LoginFigures = layout({
  size: [720, 1280],
  pivot: [0.5, 0.5],
  children: {
    leftCloud: image('places/cloud', { at: [-120, 478] }),
    rightCloud: image('places/cloud', { at: [488, 504], scale: 0.9 }),
    hero: image('places/hero', { at: [136, 596] }),
  },
  transitions: {
    drift: {
      auto: true,
      moves: {
        leftCloud: [
          { seconds: 40, to: { x: 64 } },
          { seconds: 40, from: { x: 64 } },
        ],
        rightCloud: [
          { seconds: 50, to: { x: 48 } },
          { seconds: 30, from: { x: 48 } },
        ],
      },
    },
  },
});

/** The board that tells the chosen zone. */
export const ZoneBtn = layout({
  kind: 'button',
  size: [448, 80],
  pivot: [0.5, 0.5],
  children: {
    board: image('places/zone', { fill: 0 }),
    title: text({ ...look.cream, fontSize: 20, right: 48, centerY: 0 }),
    go: image('go', { right: 24, centerY: 0, size: [16, 24] }),
  },
});

/**
 * The insets of 14 and 6 move the middle of the title 4 to the right, half of the letter spacing
 * of 8.
 */
export const EnterBtn = layout({
  kind: 'button',
  size: [400, 96],
  pivot: [0.5, 0.5],
  children: {
    face: image('main', { fill: 0 }),
    title: text({ ...look.button, fontSize: 40, letterSpacing: 8, left: 14, right: 6, top: 0, bottom: 8 }),
  },
});

/**
 * The box works as a toggle: a tap changes its selected state, which picks the sprite and which
 * LoginView stores as the consent.
 */
export const AgreeBox = layout({
  kind: 'button',
  toggle: 'check',
  size: [44, 44],
  reach: [56, 72],
  controllers: { selected: ['no', 'yes'] },
  children: { box: image('check', { fill: 0, when: { selected: { yes: { sprite: 'check-on' } } } }) },
});

/**
 * Spread into a child, this makes it a member of loginGroup, which LoginView shows once a server
 * list is there.
 */
const zone = { group: 'loginGroup' } as const;
/**
 * The account row is a group inside a group: accSelGrp itself belongs to loginGroup, so it
 * disappears with the zone controls and can also be hidden alone, as it is for ordinary players.
 */
const account = { group: 'accSelGrp' } as const;
/**
 * These parts belong to the maker's channel and are hidden together everywhere else. The hint
 * txt_tips stays outside, as enterGame shows it by itself.
 */
const consent = { group: 'agreeGroup' } as const;
/**
 * The round buttons on the right edge are 104 high and 112 apart, at 24, 136 and 248, which leaves
 * gaps of 8.
 */
const side = { right: 16 } as const;

/**
 * The screen is stretched to the height of the view, so the lower controls are given by their
 * distance from the bottom and the side buttons by theirs from the top. The zone button reserves
 * no room for the name: lbServer lies over its left part, and selectHD moves newSign to the end of
 * the name. txt_tips starts hidden; enterGame makes it visible and plays t0, which fades it out
 * again. consoleBt is fully transparent, and the wide blanks in its link give it an area to tap.
 */
export const LoginView = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    figures: use('Login/LoginFigures', { centerX: 0, centerY: 0, untouchable: true }),

    accSelGrp: group(zone),
    accBand: image('ink', { at: [-32, 8], size: [440, 48], ...account }),
    accLabel: text({ ...look.cream, text: '账号', at: [32, 15], ...account }),
    lbAccounts: input({ ...look.cream, hint: '输入账号', at: [96, 8], size: [256, 48], ...account }),

    loginGroup: group(),
    btnChange: use<UIButton>('Login/ZoneBtn', { title: '点击换区', at: [136, 0], bottom: 248, ...zone }),
    lbServer: text({
      ...look.sign,
      color: CREAM,
      align: 'left',
      at: [164, 0],
      bottom: 250,
      size: [184, 76],
      ...zone,
    }),
    newSign: loader({ at: [356, 0], bottom: 272, size: [80, 32], ...zone }),
    btnEnter: use<UIButton>('Login/EnterBtn', { title: '进入游戏', at: [160, 0], bottom: 128, ...zone }),

    btnNotice: use<UIButton>('Login/RoundBtn', {
      title: '公告',
      icon: 'ui://Login/notice',
      ...side,
      top: 24,
    }),
    btnAge: use<UIButton>('Login/AgeBtn', { title: '适龄提示', ...side, top: 136 }),
    btn_qiehuan: use<UIButton>('Login/RoundBtn', {
      title: '切换账号',
      icon: 'ui://Login/change',
      ...side,
      top: 248,
    }),

    loadGroup: group(),
    loadingBar: use<LoadingBar>('Login/LoadingBar', { centerX: 0, bottom: 176, group: 'loadGroup' }),
    loadLb: text({ ...look.onLight, centerX: 0, bottom: 136, group: 'loadGroup' }),

    agreeGroup: group(),
    agreeBand: image('ink', { at: [56, 0], bottom: 56, size: [608, 48], ...consent }),
    btn_yingsiCheckBox: use<UIButton>('Login/AgreeBox', { at: [88, 0], bottom: 58, ...consent }),
    txt_yonghuxieyi: text({
      ...look.cream,
      markup: true,
      fontSize: 20,
      at: [140, 0],
      bottom: 56,
      size: [480, 48],
      ...consent,
    }),
    txt_beihanhao: text({
      ...look.onPicture,
      markup: true,
      fontSize: 18,
      centerX: 0,
      bottom: 16,
      ...consent,
    }),
    txt_tips: text({
      ...look.onPicture,
      text: '请先阅读并同意用户协议和隐私政策',
      centerX: 0,
      bottom: 344,
      hidden: true,
    }),

    codeVersion: text({ ...look.onPicture, fontSize: 18, right: 16, bottom: 16 }),
    consoleBt: text({ markup: true, text: '[url=console]　　　　[/url]', left: 0, bottom: 0, alpha: 0 }),
  },
  transitions: {
    t0: {
      moves: {
        txt_tips: [
          { seconds: 0.2, from: { alpha: 0 } },
          { wait: 1.6, seconds: 0.4, to: { alpha: 0 } },
        ],
      },
    },
  },
});
