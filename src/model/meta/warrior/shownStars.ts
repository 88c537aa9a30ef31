/** Above it stars are drawn anew, in red. */
const PLAIN_STARS = 5;

/** How many stars a hero shows, and which: from 6 on red ones, and after the awakening one for each of its stages. */
export function shownStars(star: number, awakenStage = 0): { count: number; kind: string } {
  if (awakenStage > 0) return { count: awakenStage, kind: 'star_awaken' };
  return star > PLAIN_STARS ? { count: star - PLAIN_STARS, kind: 'star_red' } : { count: star, kind: 'star' };
}
