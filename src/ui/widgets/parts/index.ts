export { attributes } from './attributes';
export { bonuses } from './bonuses';
export { dock, pictureDock } from './dock';
export { goods } from './goods';
export { line } from './line';
export { powerGain } from './powerGain';
export { price } from './price';
export { stars } from './stars';
export { tabs } from './tabs';
