import { remote } from '../../game/remote';

/** The daily lottery and the fortune cat. Its codes begin at 46601. */
export default remote({});
