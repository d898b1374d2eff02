/**
 * What a newcomer sees when he enters the game, by name or by bundle and path. It lies together in one file: any other
 * picture would bring the whole sheet of its kind along.
 */
export const ARRIVAL: ReadonlySet<string> = new Set([
  // The dock and the plates of the home screens.
  ...['dock', 'home-town', 'home-trial', 'home-growth', 'home-pets', 'home-road', 'beings/lock', 'dot'],
  ...['ring', 'disc', 'disc-plain', 'name', 'plate', 'plus', 'badge', 'caret', 'grey', 'off', 'fill-health'],
  ...['places/pearl', 'items/jade', 'items/ingot', 'icon/head/1', 'icon/head_frame/1', 'icon/jinhua/1'],
  // The road: who waits there, and what he leaves.
  ...['battle/hp', 'battle/hp-own', 'battle/hp-foe', 'battle/shadow', 'battle/skill', 'bubbles/plain'],
  ...['items/map', 'items/luckybag', 'items/pill-violet', 'items/chest-gold'],
  ...['icon/mainBtn/103400_1', 'ui/new'],
  ...['icon/item/3', 'icon/item/4', 'icon/item/5', 'icon/item/10010', 'icon/item/1201'],
  // His first achievement.
  ...['tips', 'frag', 'cell-empty', 'cell-counter', 'cell-limited'],
  ...['Common/grid1', 'Common/grid3', 'Common/grid4'],
]);
