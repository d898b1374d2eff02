/*
 * Shows one place on the podium and lets its player be liked. setData fills the place and keeps
 * the entry, on which the button and incoming likes then work. A tap only sends the request: the
 * count and the grey of the button change when a rank_zan message brings an entry of the same
 * player.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { figureText } from './figureText';
import type { RankStruct } from './Rank.messages';
import type * as Rank from './Rank.pkg';
import { rankType } from './RankConst';
import { RankCtrl } from './RankCtrl';
import { showEvolution, showHead, showTitle } from './showPlayer';

/** A place on the podium, whose player can be liked. */
export class RankRole extends component<typeof Rank.RankRole>('Rank', 'RankRole') {
  #entry: RankStruct | null = null;
  #type = rankType.zhanli;

  override onConstruct(): void {
    this.likeBtn.onClick(() => this.#like());
    // Registered for the life of the component and not for each opening, so dispose has to take it
    // off with the same method and object.
    GameWorld.control.register(true, MsgType.rank_zan, this.#hear, this);
  }

  override dispose(): void {
    GameWorld.control.register(false, MsgType.rank_zan, this.#hear, this);
    super.dispose();
  }

  setData(entry: RankStruct | null, type: rankType, place: number): void {
    const player = entry?.playerInfo ?? null;
    // An entry without a player is kept as null, so the place counts as empty for taps and likes.
    this.#entry = player && entry;
    this.#type = type;
    CommonManager.setRankIcon(this.medal, place);
    this.names.nameLb.text = player?.name ?? '虚位以待';
    this.valueLb.text = player && entry ? figureText(type, entry) : '';
    showTitle(this.titleComp, player?.titleId);
    showEvolution(this.names.jinhuaCom, player?.militaryRank);
    showHead(this.headCom, player);
    this.#showLikes(entry?.zan ?? 0);
  }

  get #isLiked(): boolean {
    return RankCtrl.gInst().zhanList.has(this.#entry?.playerInfo?.rid ?? 0);
  }

  #showLikes(count: number): void {
    this.likeBtn.title = String(count);
    // Looks into zhanList at this moment, so a new like has to be in there before rank_zan is
    // announced.
    this.likeBtn.greyed = this.#isLiked;
  }

  #hear({ playerInfo, zan }: RankStruct): void {
    // The entry is tested first, for otherwise two missing players would match as undefined.
    if (this.#entry && playerInfo?.rid === this.#entry.playerInfo?.rid) this.#showLikes(zan);
  }

  #like(): void {
    if (this.#isLiked) ViewMgr.gInst().showTips('已点赞该玩家');
    else if (!this.#entry) ViewMgr.gInst().showTips('暂无玩家数据');
    else RankCtrl.gInst().CS_1453(this.#type, this.#entry.rank);
  }
}
