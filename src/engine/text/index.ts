import './AtlasText';

export { Font } from './Font';
export { buttonTag, escapeText, type InlineImage, imageTag } from './markup';
export { measureText, measureTextHeight, measureTextWidth } from './TextBlock';
export type { TextStyle } from './TextStyle';
