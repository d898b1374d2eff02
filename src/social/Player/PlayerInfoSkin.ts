/*
 * Shows another player's card: his figures, his fabao, his pets and the buttons for dealing with
 * him. open stores the card and redraws everything from it, and the click handlers read the stored
 * card later. Tapping a pet passes it on to the details window with the card's spirits and skins;
 * the buttons get their conditions and effects from CARD_ACTIONS.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type { UIButton } from '@/layer/widgets/UIButton';
import { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { showEvolution } from '@/player/Rank/showPlayer';
import type { GeneralStrut } from '@/protocol/structs';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { GridFabao } from '@/ui/widgets/items/GridFabao';
import type { YiShouCard } from '@/ui/widgets/pets/YiShouCard';
import { CARD_ACTIONS, type CardAction } from './cardActions';
import type * as Player from './Player.pkg';
import type { PlayerCard } from './PlayerCard';
import { skinAmong } from './skinAmong';

const { playerInfoSkin, playerDetailsSkin, fabao_detail } = UIConstEnum;

/** Who another player is, and what can be done with him. */
@OrvaneViewReg(playerInfoSkin, LayerType.tipsLayer)
export class PlayerInfoSkin extends component<typeof Player.PlayerInfoSkin>('Player', 'PlayerInfoSkin') {
  /**
   * Must be set before anything is drawn, because #rid and the button conditions read it.
   */
  #card!: PlayerCard;

  override onConstruct(): void {
    this.fabaoList.on(UIEvent.CLICK_ITEM, ({ faId: id, star }: GridFabao) => {
      ViewMgr.open(fabao_detail, { id, star });
    });
    this.petList.on(UIEvent.CLICK_ITEM, ({ vo }: YiShouCard) => {
      const { originalSpiritInfo, wearSkinId: skinInfo } = this.#card;
      ViewMgr.open(playerDetailsSkin, { vo, originalSpiritInfo, skinInfo });
    });
    // Bound once for the life of the window; each click looks up the current card, so opening
    // another player needs no new handlers.
    for (const [button, action] of this.#offers) button.onClick(() => this.#run(action));
  }

  open(card: PlayerCard): void {
    this.#card = card;
    const { magicWeaponInfo, generals, wearSkinId } = card;
    this.#drawPlayer(card);
    this.fabaoList.show(magicWeaponInfo, (cell, { weaponId, starLevel }) =>
      cell.setData(weaponId, starLevel),
    );
    this.petList.show(generals.map(petOf), (cell, pet) => {
      cell.setData(pet, skinAmong(wearSkinId, pet.base_id));
    });
    this.petList.scroll.toStart();
    this.#drawActions();
  }

  get #rid(): number {
    // A card without playerBase yields 0, which then goes to the conditions and actions as the id.
    return this.#card.playerBase?.rid ?? 0;
  }

  get #offers() {
    const names = Object.keys(CARD_ACTIONS) as (keyof typeof CARD_ACTIONS)[];
    // The names in CARD_ACTIONS double as the names of the buttons in the layout, so a new action
    // needs a button of the same name there.
    return names.map((name): [UIButton, CardAction] => [this.actions[name], CARD_ACTIONS[name]]);
  }

  #drawPlayer({ zoneId, playerBase }: PlayerCard): void {
    if (!playerBase) return;
    const { name, militaryRank, gang, fight, head, headIcon } = playerBase;
    this.names.nameLb.text = `[S${zoneId}]${name}`;
    showEvolution(this.names.evolutionImg, Config.jhrw_113[militaryRank]?.id);
    this.about.guildLb.text = `宗族:${gang || '暂未加入'}`;
    this.about.powerLb.text = fight;
    this.head.setData(head, headIcon);
  }

  #drawActions(): void {
    // Nobody can act on himself, so the whole group is hidden on the player's own card.
    this.actions.visible = this.#rid !== RoleCtrl.gInst().getRoleInfo()?.heroId;
    // An action without isOffered counts as offered, since the missing call yields undefined and
    // falls back to true.
    for (const [button, { isOffered }] of this.#offers)
      button.visible = isOffered?.(this.#rid, this.#card) ?? true;
  }

  #run(action: CardAction): void {
    // The action runs before the window closes and gets the id and the card as arguments.
    action.run(this.#rid, this.#card);
    ViewMgr.close(playerInfoSkin);
  }
}

/**
 * parseCmd500 fills the pet from the server's record; the list needs that done before it reads
 * base_id to pick the skin.
 */
function petOf(record: GeneralStrut): YiShouVo {
  const pet = YiShouVo.create(record.gid);
  pet.parseCmd500(record);
  return pet;
}
