/*
 * Lays out the results of a won and a lost battle from the same parts: a title, both players side
 * by side and what was gained. The lost one adds two buttons at the foot. Its class extends the
 * class of the won one, so the shared parts must keep the same names in both.
 */
import { gained } from '@/battle/JieSuan/gained.layout';
import { layout, middle, text, use } from '@/layer/layout';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';

const GAIN = ColorUtil.GREEN;
/**
 * The colours go by side and not by outcome: the right side has this one in both layouts.
 */
const LOSS = ColorUtil.RED1;
const LEFT = 56;
/**
 * Mirrors the left column: 408 + 256 = 664 leaves the same margin of 56.
 */
const RIGHT = 408;

const head = (left: number, top: number) =>
  use<HeadCom>('Common/HeadCom', { scale: 1.4, at: [left + 80, top + 20] });
/**
 * Each line of a column is 256 wide and centred. With the sides at 640, the gains start at 858 and
 * end at 892, above the block at 908.
 */
const words = (left: number, top: number) => ({ at: [left, top], size: [256, 34], align: 'center' }) as const;

/** Both players with what the battle has done to their scores. */
const sides = (top: number) => ({
  headLeft: head(LEFT, top),
  nameLeftLb: text({ ...look.section, fontSize: 28, ...words(LEFT, top + 150) }),
  scoreLeftLb: text({ ...look.body, ...words(LEFT, top + 186) }),
  gainLeftLb: text({ ...look.section, color: GAIN, ...words(LEFT, top + 218) }),
  versus: use('JieSuan/Versus', { at: [316, top + 40] }),
  headRight: head(RIGHT, top),
  nameRightLb: text({ ...look.section, fontSize: 28, ...words(RIGHT, top + 150) }),
  scoreRightLb: text({ ...look.body, ...words(RIGHT, top + 186) }),
  gainRightLb: text({ ...look.section, color: LOSS, ...words(RIGHT, top + 218) }),
});

const page = { size: [720, 1280], opaque: false } as const;
/**
 * Ends at 572 + 56 = 628, just above the players at 640.
 */
const title = { ...look.sign, at: [56, 572], size: [608, 56] } as const;

export const TiandiBangBattleView = layout({
  ...page,
  children: middle({ titleLb: text({ ...title, text: '斗法得胜' }), ...sides(640), ...gained(908) }),
});

export const TiandiFailView = layout({
  ...page,
  children: middle({
    titleLb: text({ ...title, text: '惜败一招，积分未变' }),
    ...sides(640),
    ...gained(908),
    closeBtn: use<ComBtn1>('Common/ComBtn1', { at: [92, 1124], title: '确定' }),
    nextBtn: use<ComBtn0>('Common/ComBtn0', { at: [308, 1124], size: [320, 72], title: '返回玩法' }),
  }),
});
