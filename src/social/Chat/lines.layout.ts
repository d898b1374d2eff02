import { image, layout, loader, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { ChatAid } from './ChatAid';
import type { ChatBubble as Bubble } from './ChatBubble';
import { line, writer } from './writer';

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
