import type { Gu } from '@/model/meta/gu/Gu';

/** The plate behind the name of an attribute: its colour tells how far that has been washed. */
export const plateOf = (gu: Gu, rate: number): string => `ui/gu/attr_bg_${gu.getBand(rate)?.bgColor ?? 1}.png`;
