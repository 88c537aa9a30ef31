/*
 * Builds the shared page with a text for an empty list and no nodes of its own.
 */
import { page } from './layoutParts';

export default page('黑名單裡沒有人', []);
