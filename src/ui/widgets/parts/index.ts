export { attributes } from './attributes';
export { dock, pictureDock } from './dock';
export { goods } from './goods';
export { line } from './line';
export { price } from './price';
export { tabs } from './tabs';
