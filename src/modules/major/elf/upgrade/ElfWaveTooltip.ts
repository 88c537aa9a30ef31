import { TextTooltip } from '@/component';

/** How far a spirit's blows differ from its attack, as a tagged text. */
export class ElfWaveTooltip extends TextTooltip {}
