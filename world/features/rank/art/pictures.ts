/*
 * Maps the file names of rank pictures to the functions that draw them.
 */
import * as emblem from '../../../art/emblem';
import { pictures } from '../../../art/pictures';
import { rankBanner } from './banner';

/**
 * A badge whose name is not a number, or is 0, is drawn as level 1.
 */
export default pictures({
  files: {
    'rank/group/*.png': (type) => rankBanner(type),
    'rank/badge/*.png': (level) => emblem.rankBadge(Number(level) || 1),
  },
});
