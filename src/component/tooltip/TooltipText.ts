import { TextTooltip } from './TextTooltip';

/** The name under which texts with a line spacing of their own ask for it. */
export class TooltipText extends TextTooltip {}
