/*
 * Plays the life of a link through the screens and compares what the client shows with what the
 * zone holds. It also sends messages by hand to try another order of arrival, and fills a talent
 * row with texts of its own. The steps of the long first test build on each other, so their order
 * matters.
 */
import { type Game, startGame } from '@test/harness/Game';
import { ownPet } from '@test/harness/ownPet';
import { beforeEach, expect, test } from 'vitest';
import { JADE } from '@/tables/GoodsList';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { SC_10000, SC_10004 } from '../YiShou/YiShou.messages';
import { petsOf } from '../YiShou/YiShou.zone';
import { YiShouCtrl } from '../YiShou/YiShouCtrl';
import { HunDunTips } from './HunDunTips';

/** The dragon is free, the beast of good omen has a partner. */
const [DRAGON, PARTNER, CHAOS_PET, GLUTTON] = [10_002, 10_004, 10_005, 10_013];
const GREY = '#677976';

let game: Game;
// Each test links pets, spends jade or alters rows, so each gets a game of its own.
beforeEach(async () => {
  game = await startGame();
});

const show = (id: number) => game.open(UIConstEnum.yishou_level, { vo: ownPet(id), camp: 0 });
const link = 'ChaosLink.lianjieBt';
const OK = 'HunDunSelectView.okBt';

test('a chaos pet is linked to a core pet and shares its growth until the link is undone', async () => {
  await show(GLUTTON);
  await game.tap(link);
  // Nothing is chosen yet, so OK brings a hint and the screen stays open for the next tap.
  await game.tap(OK);
  expect(game.read('FloatTipsView')).toContain('请选择链接的异兽');
  // This pet belongs to another chaos pet already: it can't be chosen, and the count stays at 0.
  await game.tap('HunDunSelectView.list[2]');
  expect(game.read('FloatTipsView')).toContain('该异兽已被其他混沌异兽链接');
  expect(game.read('HunDunSelectView.numLb')).toBe('已选择：0/1');
  await game.tap('HunDunSelectView.list[0]');
  // The line breaks between the choice and OK, and the link must still come about afterwards.
  game.line?.cut();
  await game.wait(12);
  await game.tap(OK);
  await game.tap(link);
  await game.tap('HunDunLianJieYL.lianjieBt');
  expect(game.read('HunDunLianJieSucc')).toContain('饕餮已链接青龙');
  await game.tapBeside();
  expect([ownPet(GLUTTON).lianjieId, ownPet(DRAGON).lianjieId]).toEqual([DRAGON, GLUTTON]);
  // The level and stars are the dragon's, which the glutton takes over through the link.
  expect([ownPet(GLUTTON).lev, ownPet(GLUTTON).star]).toEqual([180, 15]);
  // Sets the level in the zone alone, behind the client's back. The raise by CG503 then makes it
  // 151, and the client must show that for both pets.
  Object.assign(petsOf(game.player).get(DRAGON) ?? {}, { level: 150 });
  YiShouCtrl.gInst().CG503(DRAGON);
  await game.settle();
  expect([ownPet(DRAGON).lev, ownPet(GLUTTON).lev]).toEqual([151, 151]);

  // After a reload the client knows the link only from what the zone tells it on entering.
  await game.reload();
  await game.enter();
  expect(ownPet(DRAGON).lianjieId).toBe(GLUTTON);
  await show(GLUTTON);
  const jade = CommonUtils.getItemCount(JADE);
  await game.tap(link);
  await game.tap('HunDunJieChuView.jcBt');
  expect(game.read('HunDunLianJieSucc')).toContain('饕餮已解除与青龙的链接');
  // The glutton falls back to level 1 and its 5 stars.
  expect([ownPet(GLUTTON), ownPet(DRAGON)]).toMatchObject([
    { lianjieId: 0, lev: 1, star: 5 },
    { lianjieId: 0 },
  ]);
  expect(CommonUtils.getItemCount(JADE)).toBe(jade - 200);
});

test.each([
  ['the chaos pet', CHAOS_PET],
  ['its partner', PARTNER],
])('a link that ends names both pets, also when %s is told first', async (_, first) => {
  const pet = petsOf(game.player).get(first);
  // The copy has no link while the zone's own pet keeps it. When SC_10004 arrives, one side has
  // already lost its partner, so the names must be found from the other side too, whichever that
  // is.
  game.player.send(SC_10000, { generalBagData: [{ ...pet, linkGuid: 0 }] });
  game.player.send(SC_10004, { fromGuid: CHAOS_PET });
  await game.settle();
  expect(game.read('HunDunLianJieSucc')).toContain('混沌已解除与白泽的链接');
  expect([ownPet(CHAOS_PET).lianjieId, ownPet(PARTNER).lianjieId]).toEqual([0, 0]);
});

test('without enough jade a link stays', async () => {
  // Takes exactly as much jade as there is, so that nothing is left for the price.
  game.player.charge([[JADE, 0, CommonUtils.getItemCount(JADE)]]);
  await show(CHAOS_PET);
  await game.tap(link);
  await game.tap('HunDunJieChuView.jcBt');
  expect([game.sees('HunDunJieChuView'), game.sees('ItemTips')]).toEqual([false, true]);
  expect(ownPet(CHAOS_PET).lianjieId).toBeGreaterThan(0);
});

test('talents of stages to come are grey, long ones scroll, and all explain their terms', async () => {
  await game.open(UIConstEnum.hundun_tianfu, ownPet(CHAOS_PET));
  const { list } = game.get(HunDunTips);
  const rows = list.children.flatMap((_, index) => list.rowAt(index) ?? []);
  // Rows count from 0 and stages from 1, so with hy_lv stages reached the first grey row has just
  // that index.
  expect(rows.findIndex(({ contentLb }) => contentLb.text.includes(GREY))).toBe(ownPet(CHAOS_PET).hy_lv);
  const [row] = rows;
  const talent = { id: 1, hero: 1, star: 0, sheng: 1, texing: [1] };
  // 60 times three characters make 180, too long for the plain text, so the scrolling one takes
  // over.
  row?.setData({ ...talent, dec: '很长。'.repeat(60) } as never, 1);
  expect([row?.desLb.visible, row?.contentLb.visible]).toEqual([true, false]);
  // A short text in the same row must bring the plain one back, with a term that can be followed.
  row?.setData({ ...talent, dec: '加上[url=1]【护盾】[/url]' } as never, 1);
  await game.follow('HunDunTips.list[0].contentLb', '1');
  expect(game.read('SuperRichText')).toContain('护盾');
});
