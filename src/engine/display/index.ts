export { ColorFilter } from './ColorFilter';
export type { DrawCmd } from './DrawCmd';
export { type DrawnText, type TextQuad, textSource } from './DrawnText';
export { GlowFilter } from './GlowFilter';
export { type DrawOptions, Graphics } from './Graphics';
export { middleOf } from './middleOf';
export { type Filter, Sprite } from './Sprite';
export { SpriteLayer } from './SpriteLayer';
export { UIUtils } from './UIUtils';
