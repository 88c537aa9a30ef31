import { sheet } from '../Sheet';
import { Template } from '../Template';

/** A figure: how it is drawn and where it stands. */
export class AssetsTemplate extends Template {
  id = 0;
  /** Names its pictures, and its measures in the sheet "role". */
  url = '';
  /** Game ticks a frame. */
  speed = 1;
  /** It moves on joints. */
  bones = false;
  /** Per screen: where a jointed figure is moved to and how large it is. */
  bonesConfig: { offsetMap: Record<string, { x: number; y: number; scale: number }> } = { offsetMap: {} };
}

/** Pictures, figures and sounds. */
export const lookSheets = {
  getAssetsTemplate: sheet(() => AssetsTemplate),
};
