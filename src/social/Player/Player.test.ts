/*
 * Plays the card of another player through a whole game: visit asks the zone for somebody, the
 * card opens, and offers reads which actions it shows. The tests change one circumstance at a
 * time, such as blocking, friendship, guild or position, and visit again, because the actions are
 * compared on a freshly opened card. Two tests send or catch messages directly, to show a chosen
 * pet or to look into the battle that follows.
 */
import { type Game, startGame } from '@test/harness/Game';
import { joinGuild } from '@test/harness/joinGuild';
import { beforeEach, expect, test } from 'vitest';
import type { SC_690 } from '@/battle/Fight/Fight.messages';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { ZongZuBaseCtrl } from '@/guild/core/ZongZuBase/ZongZuBaseCtrl';
import { ZongZuConst } from '@/guild/core/ZongZuBase/ZongZuConst';
import { kindCalled } from '@/pets/YiShou/kinds';
import { NProtoNum } from '@/protocol/NProtoNum';
import { SC_192 } from '@/protocol/role.messages';
import { SPIRITS } from '@/spirits/YuanShen/spirits';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { FriendStruct } from '../Friend/Friend.messages';
import { FriendType } from '../Friend/FriendConst';
import { FriendCtrl } from '../Friend/FriendCtrl';
import { FriendVo } from '../Friend/FriendVo';
import { CARD_ACTIONS } from './cardActions';
import { PlayerDetailsSkin } from './PlayerDetailsSkin';
import { PlayerInfoSkin } from './PlayerInfoSkin';

const LATE_STAR = 10;
/**
 * What is offered for somebody who is neither friend nor blocked, and to whom no guild action
 * applies.
 */
const EVERYBODY = ['btn_lh', 'btn_qc', 'btn_tjhy', 'btn_zldb'];

let game: Game;
beforeEach(async () => {
  game = await startGame();
  // The lists of friends must have arrived before a test uses findPlayer to pick somebody who is
  // in none of them.
  FriendCtrl.gInst().CG821();
  await game.settle();
});

async function visit(rid = 0): Promise<void> {
  RoleCtrl.gInst().CS_191(rid, 1);
  await game.settle();
}

/**
 * The names come in the order of CARD_ACTIONS, which the comparisons rely on. A hidden row counts
 * as offering nothing, whatever its buttons say.
 */
function offers(): string[] {
  const { actions } = game.get(PlayerInfoSkin);
  return Object.keys(CARD_ACTIONS).filter((name) => actions.visible && actions.getChild(name)?.visible);
}

test('a neighbour shows his pets, and is blocked and unblocked', async () => {
  // Somebody in none of the lists, so that the first visit finds no friendship or block.
  const neighbour = game.zone.players.find(({ id }) => !FriendCtrl.gInst().findPlayer(id));
  await visit(neighbour?.id);
  expect(game.read('PlayerInfoSkin.names')).toBe(`[S${neighbour?.zoneId}]${neighbour?.role.name}`);
  expect([game.get(PlayerInfoSkin).petList.numItems, offers()]).toEqual([6, EVERYBODY]);
  await game.tap('PlayerInfoSkin.petList[0]');
  expect(game.read('PlayerDetailsSkin')).toContain('尚未激活潜能');
  await game.tap('PlayerDetailsSkin.attrBtn');
  expect(game.sees('YiShouAttrTips')).toBe(true);
  // Two taps for two layers: the attribute tips, then the sheet of the pet, which would cover the
  // artefacts.
  await game.tapBeside();
  await game.tapBeside();
  await game.tap('PlayerInfoSkin.fabaoList[0]');
  expect(game.sees('FabaoDetailView')).toBe(true);
  await game.tapBeside();
  await game.tap('PlayerInfoSkin.actions.btn_lh');
  expect(game.sees('PlayerInfoSkin')).toBe(false);
  await visit(neighbour?.id);
  expect(offers()).toEqual(['btn_qxlh', 'btn_qc', 'btn_tjhy', 'btn_zldb']);
  await game.tap('PlayerInfoSkin.actions.btn_qc');
  expect([game.sees('BuzhenView'), game.sees('PlayerInfoSkin')]).toEqual([true, false]);
});

test('who spars with a player from a list meets the pets of his card', async () => {
  await game.open(UIConstEnum.xiuLuoZhanchang_rank);
  await visit(game.zone.players[0]?.id);
  const { petList } = game.get(PlayerInfoSkin);
  // Read before sparring, which closes the card.
  const shown = [0, 1, 2, 3, 4, 5].map((index) => petList.rowAt(index)?.vo);
  const battles: SC_690[] = [];
  GameWorld.control.on(NProtoNum.SC_690, (report: SC_690) => void battles.push(report), battles);
  await game.tap('PlayerInfoSkin.actions.btn_qc');
  await game.tap('BuzhenView.btn_challenge');
  // The second camp is the opponent's; seats without a gid are empty and are left out.
  const met = battles[0]?.campData[1]?.formStrut.filter(({ gid }) => gid);
  expect(met?.map(({ gid, level }) => [gid, level])).toEqual(shown.map((pet) => [pet?.base_id, pet?.lev]));
});

test('friends can be parted with, but those of other servers only befriended; nobody acts on himself', async () => {
  const [friend, stranger] = game.zone.players.filter(({ id }) => !FriendCtrl.gInst().findPlayer(id));
  // Put into the lists directly, without asking and accepting, so that only the kind of list
  // differs between the two.
  for (const [player, list] of [
    [friend, FriendType.FRIEND],
    [stranger, FriendType.FRIEND_CROSS],
  ] as const)
    FriendCtrl.gInst().addFriendVo(FriendVo.create(list, FriendStruct.create({ playerData: player?.card })));
  await visit(friend?.id);
  expect(offers()).toEqual(['btn_lh', 'btn_qc', 'btn_schy', 'btn_zldb']);
  await visit(stranger?.id);
  expect(offers()).toEqual(EVERYBODY);
  await game.tap('PlayerInfoSkin.actions.btn_tjhy');
  expect(game.read('FloatTipsView')).toBe('已发送申请好友');
  // The player's own card is sent to him, and the whole row of actions must be gone.
  game.player.send(SC_192, { playerBase: game.player.card });
  await game.settle();
  expect(offers()).toEqual([]);
});

test('a guild invites players of its zone, and removes who ranks below', async () => {
  const { player: plum } = await joinGuild(game, '梅');
  await visit(plum.id);
  // She is in the guild already, so she can be removed but not invited; the player visited next is
  // the reverse.
  expect(offers()).toContain('btn_qlzz');
  expect(offers()).not.toContain('btn_yqrb');
  await visit(game.zone.players[0]?.id);
  expect(offers()).toContain('btn_yqrb');

  const { myData } = ZongZuBaseCtrl.gInst();
  // This position has kc 0 in zzzwqx_217, so removing is no longer offered; zuzhang below has kc 1
  // and brings it back.
  Object.assign(myData?.personData ?? {}, { job: ZongZuConst.zhanglao });
  await visit(plum.id);
  expect(offers()).toEqual(EVERYBODY);
  Object.assign(myData?.personData ?? {}, { job: ZongZuConst.zuzhang });
  await visit(plum.id);
  await game.tap('PlayerInfoSkin.actions.btn_qlzz');
  expect(plum.role.unionId).toBe(0);
});

// The two rows stand on either side of the bound: 10 stars keep one page, 11 open a second.
test.each([
  [LATE_STAR, false, 'few'],
  [LATE_STAR + 1, true, 'many'],
])('a pet with %i stars shows what it wears, and maybe a second page', async (star, hasPages, look) => {
  const [first, second, book] = SPIRITS;
  const wear = (guid: number, post: number) => [{ guid, post }];
  // Two spirits claim post 1 of pet 5, and the later entry is the one expected. Post 2 belongs to
  // pet 6, so it stays 0 here, and post 9 lies beyond the eight slots of the first page.
  game.player.send(SC_192, {
    playerBase: game.zone.players[0]?.card,
    generals: [{ guid: 5, gid: kindCalled('kun'), star, level: 1 }],
    originalSpiritInfo: [
      { osId: first?.id, generalWear: wear(5, 1) },
      { osId: second?.id, generalWear: [...wear(6, 2), ...wear(5, 1)] },
      { osId: book?.id, generalWear: wear(5, 9) },
    ],
  });
  await game.settle();
  await game.tap('PlayerInfoSkin.petList[0]');
  const { yuanshen_1, yuanshen_2, rightBtn, spirits } = game.get(PlayerDetailsSkin);
  expect([yuanshen_1.yuanshen_id, yuanshen_2.yuanshen_id]).toEqual([second?.id, 0]);
  expect([rightBtn.visible, spirits.selectedPage]).toEqual([hasPages, look]);
  if (!hasPages) return;
  await game.tap('PlayerDetailsSkin.rightBtn');
  expect([yuanshen_1.yuanshen_id, rightBtn.visible]).toEqual([book?.id, false]);
});
