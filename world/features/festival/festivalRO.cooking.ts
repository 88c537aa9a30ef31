import { remote } from '../../game/remote';

/** Dishes for partners, and dumplings for guests. Its codes begin at 65601. */
export default remote({});
