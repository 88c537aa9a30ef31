/**
 * `count` counts everything that may change the picture: while it stands still, the last picture stays and drawing costs nothing.
 * `picture` is the number of the one that will show what changes now.
 */
export const changes = { count: 0, picture: 1 };
