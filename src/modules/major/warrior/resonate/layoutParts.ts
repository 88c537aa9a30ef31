/** What the layouts of the resonance share. */
import { node } from '@/component/layout';
import { FOOT } from '../layoutParts';

export { paperBox } from '../layoutParts';

const HEAD = 84;

/** The room between the title and a paper panel of that height. */
export const abovePaper = (height: number) => ({ left: 0, right: 0, top: HEAD, bottom: FOOT + 14 + height });

export const sky = (skin: string) => node('Image', { skin, x: 0, y: 0, width: 720, height: 1580 });
