/*
 * Fills and clears the parts that the duel pop-ups share. `showDuel` sets the pictures, names and
 * figures from the match, and `endDuel` takes the figures away again.
 */
import type { UILoader } from '@/layer/pictures/UILoader';
import type { UIText } from '@/layer/text/UIText';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { ChampionBattleData } from './FengShenBang.messages';

/** A pop-up that has the parts `duel`. */
interface Duel {
  readonly bg: UILoader;
  readonly title: UILoader;
  readonly role0: UIRoleSpine;
  readonly role1: UIRoleSpine;
  readonly nameLb0: UIText;
  readonly nameLb1: UIText;
}

/** Shows who meets whom, and in words of gold what is on. */
export function showDuel(popup: Duel, { oneTeam, twoTeam }: ChampionBattleData, title: string): void {
  CommonManager.setFengShenBangUrl(popup.bg, 'bg2');
  CommonManager.setFengShenBangUrl(popup.title, title);
  const sides = [
    [popup.role0, popup.nameLb0, oneTeam?.baseInfo],
    [popup.role1, popup.nameLb1, twoTeam?.baseInfo],
  ] as const;
  // A side without a player loses its name and figure, so nothing of a match shown earlier stays
  // behind.
  for (const [figure, name, player] of sides) {
    name.text = player?.name;
    if (player) figure.setSetting({ id: player.model });
    else figure.removeModel();
  }
}

/**
 * Removes the models only; pictures and names stay until the next `showDuel`.
 */
export function endDuel({ role0, role1 }: Duel): void {
  for (const figure of [role0, role1]) figure.removeModel();
}
