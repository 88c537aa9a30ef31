/** What the title bar and the bar at the foot leave to a page. */
export const [HEAD, FOOT] = [84, 114];
/** The panel under the hero. */
export const SHEET = 376;
