import type { Player } from '../Player';
import { playerState } from '../states';
import { Turn, type Zone } from '../Zone';

/**
 * Tells a player as soon as his view has become another one, whoever has changed it. Who enters knows everything
 * already, and without a view there is nothing to tell.
 */
export function keepTold<View>(
  zone: Zone,
  viewOf: (player: Player) => View | undefined,
  tell: (player: Player, view: View) => void,
): void {
  const known = playerState(() => ({ text: '' }));
  const textOf = (view: View | undefined) => JSON.stringify(view) ?? '';
  zone.onEnter((player) => {
    known(player).text = textOf(viewOf(player));
  }, Turn.Last);
  zone.onChange((player) => {
    const view = viewOf(player);
    const text = textOf(view);
    if (text === known(player).text) return;
    known(player).text = text;
    if (view !== undefined) tell(player, view);
  });
}
