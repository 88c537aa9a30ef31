import { quality } from '@/component/layout/tokens';

/** The place of a quality, 1 to 7, among the colours and skins of the look. Rarer ones look like gold. */
export const qualityIndex = (color: number): number => Math.max(0, Math.min(quality.length - 1, color - 1));
