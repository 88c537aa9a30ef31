import { ItemTooltip } from './ItemTooltip';

/** A spirit. */
export class ElfToolTip extends ItemTooltip {}
