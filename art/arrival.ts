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
  ...['icon/mainBtn/103400_1', 'icon/head/guide', 'ui/new'],
  ...['icon/item/3', 'icon/item/4', 'icon/item/5', 'icon/item/1001', 'icon/item/10010', 'icon/item/1201'],
  // His first achievement.
  ...['tips', 'frag', 'cell-empty', 'cell-counter', 'cell-limited'],
  ...['Common/grid1', 'Common/grid3', 'Common/grid4'],
]);

/** What he sees from there until his first battle begins: the finger of the guide, the formation and the field. */
export const FIRST_BATTLE: ReadonlySet<string> = new Set([
  ...['ui/tap', 'ui/hand'],
  // The formation: its seats, and the newcomer's pets.
  ...['battle/seat', 'battle/seat-on', 'battle/turn', 'battle/tick', 'battle/petal', 'battle/swords', 'wash'],
  ...['battle/versus', 'battle/round', 'battle/tongue'],
  ...['battle/scale', 'battle/scale-own', 'battle/scale-foe'],
  ...['Common/camp0', 'Common/camp1', 'Common/camp2', 'Common/camp3', 'Common/camp4', 'Common/camp5'],
  ...['Common/qd1', 'Common/qd2', 'pet-core', 'badge-jade', 'badge-silver', 'icon/star/star'],
  ...['icon/hero/402010', 'icon/hero/403020', 'icon/hero/404130', 'icon/hero/404140', 'icon/hero/404350'],
  ...['icon/hero/404360', 'Common/zhenshi_7', 'Common/zhenshi_8', 'icon/fabao/lamp'],
  // The field.
  ...['battle/hp-guard', 'battle/rage', 'battle/rage-off', 'battle/aura', 'battle/w-start', 'battle/win'],
  ...['battle/guard', 'main-glow', 'pieces/shade', 'icon/head/290002'],
]);
