/*
 * Paints the wide banner for a kind of rank by stacking layers: landscape, dark wash, round
 * medallion and the object on it, all put into a frame.
 */
import { circle, type Drawing, edge, rect, washAcross } from '../../../art/draw';
import { type ObjectName, object } from '../../../art/object';
import { landscape, moods } from '../../../art/scene';
import { gold, ink, lacquer } from '../../../art/tokens';
import { framed } from '../../social/art/social';

/**
 * Time of day and emblem for each kind of rank.
 */
const RANK_VIEWS: Record<string, [keyof typeof moods, ObjectName]> = {
  1: ['day', 'scroll'],
  2: ['night', 'lantern'],
  3: ['dusk', 'swords'],
  4: ['dawn', 'flag'],
  22: ['night', 'cloud'],
  50: ['dusk', 'orb'],
};

/** A kind of rank in the hall: writing stands on its dark left, the leader's head before the sun. */
export function rankBanner(type: string, width = 672, height = 200): Drawing {
  // Kinds that are not listed get night and a crown; 3 gives dusk and swords.
  const [time, thing] = RANK_VIEWS[type] ?? ['night', 'crown'];
  const mood = moods[time];
  // Order matters, as later layers cover earlier ones. The wash fades out at x 480, just short of
  // the sun, whose left edge is at 560 - 76 = 484. These positions are fixed and do not follow
  // width.
  const view =
    landscape(width, height * 1.25, mood, `rank${type}`, 0.66, { x: 560, y: 100, r: 76 }) +
    rect(0, 0, 480, height, washAcross([0, ink[900], 0.86], [0.55, ink[900], 0.66], [1, ink[900], 0])) +
    circle(66, 62, 36, lacquer[900], edge(2, gold[300])) +
    object(thing, 66, 62, 0.8);
  return framed(width, height, view);
}
