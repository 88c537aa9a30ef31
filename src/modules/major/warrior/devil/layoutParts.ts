/** What the title bar and the bar at the foot leave to a page. */
export const [HEAD, FOOT] = [84, 114];
