import { image, layout, loader, text, use } from '@/layer/layout';
import { CREAM, look } from '@/ui/look';

const button = { kind: 'button', pivot: [0.5, 0.5] } as const;
const words = { left: 14, right: 14, top: 0, bottom: 6 } as const;

/** The one golden button of a screen. */
export const MainBtn = layout({
  ...button,
  size: [200, 72],
  children: { face: image('main', { fill: 0 }), title: text({ ...look.button, ...words }) },
});

/** Every other button. */
export const SecondBtn = layout({
  ...button,
  size: [200, 72],
  children: { face: image('second', { fill: 0 }), title: text({ ...look.button, ...words, color: CREAM }) },
});

export const CloseBtn = layout({
  ...button,
  size: [88, 88],
  children: { face: image('close', { fill: 0 }) },
});

const disc = image('disc-dark', { at: [4, 0], size: [80, 80] });
const caption = text({ ...look.onPicture, fontSize: 20, left: -8, right: -8, bottom: 0, align: 'center' });

/** A round button with its name below. */
export const RoundBtn = layout({
  ...button,
  size: [88, 104],
  children: { disc, icon: loader({ at: [24, 20], size: [40, 40] }), title: caption },
});

/** From which age on the game may be played. */
export const AgeBtn = layout({
  ...button,
  size: [88, 104],
  children: {
    disc,
    age: text({
      ...look.section,
      color: CREAM,
      text: '12+',
      at: [4, 0],
      size: [80, 78],
      align: 'center',
      verticalAlign: 'middle',
    }),
    title: caption,
  },
});

/** A labelled panel. */
export const LoginDialog = layout({
  kind: 'label',
  size: [640, 720],
  opaque: true,
  children: {
    paper: image('pop', { left: 0, right: 0, top: 40, bottom: 0 }),
    plaque: image('title', { centerX: 0, top: 0, size: [300, 76] }),
    title: text({ ...look.title, centerX: 0, top: 0, size: [260, 76] }),
    btnCloseBase: use('Login/CloseBtn', { right: -16, top: 0 }),
  },
});

/** A tab in a dark channel; the chosen one is a slip of paper. */
export const LoginTab = layout({
  ...button,
  size: [152, 72],
  controllers: { selected: ['no', 'yes'] },
  children: {
    slip: image('tab', { fill: 0, show: { selected: 'yes' } }),
    title: text({
      ...look.tab,
      color: CREAM,
      fill: 8,
      align: 'center',
      verticalAlign: 'middle',
      when: { selected: { yes: { color: look.tab.color } } },
    }),
  },
});
