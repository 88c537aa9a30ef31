/** How things are cut from paper: a fill with an ink line around it, and lines of ink. */
import { shape, stroked } from './draw';
import { ink } from './tokens';

export const edge = `stroke="${ink[900]}" stroke-width="2.4" stroke-linejoin="round"`;
export const cut = (d: string, fill: string) => shape(d, fill, edge);
export const inked = (d: string, color: string = ink[900], width = 2.2, more = '') => stroked(d, color, width, more);
/** A coloured line with ink on both sides. */
export const cord = (d: string, color: string, width: number) => inked(d, ink[900], width + 4) + inked(d, color, width);
