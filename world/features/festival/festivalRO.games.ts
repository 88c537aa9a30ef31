import { remote } from '../../game/remote';

/** The tile game and the air war. Its codes begin at 66001. */
export default remote({});
