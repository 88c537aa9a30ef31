import { remote } from '../../game/remote';

/** The circle's exchange and its treasure hunt. Its codes begin at 46801. */
export default remote({});
