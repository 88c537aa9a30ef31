import { ink, onDark } from '@/component/layout';

/** What the title bar and the bar at the foot leave to a page. */
export const [HEAD, FOOT] = [84, 120];

export const filling = { left: 0, right: 0, top: 0, bottom: 0 };
/** Letters on a picture. */
export const rimmed = { color: onDark.text, stroke: 4, strokeColor: ink[900] };
