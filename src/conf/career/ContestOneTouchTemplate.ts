import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';
import type { Place } from '@/core/ui';

/** A figure to draw in one stroke. */
export class ContestOneTouchTemplate extends Template {
  id = 0;
  editorInfo: { pointList: Place[]; lineList: { start: Place; end: Place }[] } = { pointList: [], lineList: [] };

  static getFirstTemplate(): ContestOneTouchTemplate | null {
    return GameConfig.getSheetList('contestOneTouch', 'id')[0] ?? null;
  }
}
