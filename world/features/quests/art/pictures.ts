/*
 * Draws the verses of two poems, one picture a column, and a candle as the icon of memory, and
 * hands on the effects of memory.
 */
import * as emblem from '../../../art/emblem';
import { thing } from '../../../art/named';
import { each, pictures, upTo } from '../../../art/pictures';
import { memoryEffects } from './memory';

/** By their keys, one picture a column. */
const poems: Record<string, string[]> = {
  river: ['江上霧來時', '燈影照孤舟', '紙人歸何處', '墨色滿城秋'],
  ferry: ['燈不問歸人', '水不問去處', '一紙無名信', '照亮舊渡口'],
};

/**
 * Columns count from 1, and the mask keeps the index within 0 to 3.
 */
export default pictures({
  files: {
    'poem/*_*.png': each(
      (key, column) => emblem.verse((poems[key] ?? poems.river)[(Number(column) - 1) & 3]),
      Object.keys(poems),
      upTo(4),
    ),
    '**/icon_memory.png': () => thing('candle', 48),
  },
  effects: memoryEffects,
});
