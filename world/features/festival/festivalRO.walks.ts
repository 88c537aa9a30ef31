import { remote } from '../../game/remote';

/** Places to find by their pictures. Its codes begin at 66051. */
export default remote({});
