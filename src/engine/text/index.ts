import './AtlasText';

export { DigitArt } from './DigitArt';
export { Font } from './Font';
export { HtmlTypingText } from './HtmlTypingText';
export { type ButtonHook, registerButtonHook } from './inlineButton';
export { Label, type TextLook } from './Label';
export { splitCharacters } from './lineBreak';
export { buttonTag, escapeText, type InlineImage, imageTag } from './markup';
export { type RichStyle, RichText } from './RichText';
export { drawRichText, measureRichText } from './richDrawing';
export { TextArea } from './TextArea';
export { measureText, measureTextHeight, measureTextWidth } from './TextBlock';
export { TextInput } from './TextInput';
export type { TextStyle } from './TextStyle';
export { titleFont } from './titleFont';
