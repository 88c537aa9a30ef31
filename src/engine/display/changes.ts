/** Counts everything that may change the picture. While it stands still, the last picture stays and drawing costs nothing. */
export const changes = { count: 0 };
