import { remote } from '../../game/remote';

/** Packs that are bought directly, the discount and the deals of the day, gifts for videos, and the funds. Its codes begin at 46401. */
export default remote({});
