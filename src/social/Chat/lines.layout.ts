import { image, layout, listOf, loader, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { RenownComp } from '@/ui/widgets/heads/RenownComp';
import type { TitleComp } from '@/ui/widgets/heads/TitleComp';
import type { ChatAid } from './ChatAid';
import type { ChatBubble as Bubble } from './ChatBubble';

const names = { size: [552, 40], rows: 'across', gap: 10, selection: 'none', opaque: false } as const;
const nameLb = text({ ...look.body, fontSize: 22, bold: true, lineHeight: 40, literal: true });
const renownComp = use<RenownComp>('Common/RenownComp', { size: [40, 36] });
const titleComp = use<TitleComp>('Common/TitleComp', { size: [120, 36] });

/** Who speaks stands on the left, the player himself on the right. */
export const writer = {
  head: use<HeadCom>('Common/HeadCom', { at: [8, 8], when: { tabCtrl: { own: { at: [568, 8] } } } }),
  names0: listOf({ ...names, at: [128, 0], show: { tabCtrl: 'other' } }, { nameLb, renownComp, titleComp }),
  names1: listOf(
    { ...names, at: [-8, 0], align: 'end', show: { tabCtrl: 'own' } },
    { titleComp, renownComp, nameLb },
  ),
};

export const line = { size: [672, 136], controllers: { tabCtrl: ['other', 'own'] } } as const;

/** What somebody has said, or the aid that he asks for. */
export const ChatItem = layout({
  ...line,
  children: {
    ...writer,
    bubble: use<Bubble>('Chat/ChatBubble', { at: [112, 40] }),
    aid: use<ChatAid>('Chat/ChatAid', { at: [120, 44], when: { tabCtrl: { own: { at: [68, 44] } } } }),
  },
});

/** As large as its words. */
export const ChatBubble = layout({
  size: [504, 80],
  controllers: { tabCtrl: ['other', 'own'] },
  opaque: true,
  children: {
    face: loader({
      fill: 0,
      fit: 'stretch',
      pivot: [0.5, 0.5],
      when: { tabCtrl: { own: { scale: [-1, 1] } } },
    }),
    textLb: text({ ...look.body, at: [44, 23], maxWidth: 416 }),
  },
});

/** A line that nobody has written. */
export const ChatSysItem = layout({
  size: [672, 44],
  children: {
    band: image('ink', { fill: 0 }),
    textLb: text({ ...look.cream, fontSize: 22, at: [56, 5], size: [560, 34], hidden: true }),
  },
});
