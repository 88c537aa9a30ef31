import { remote } from '../../game/remote';

/** The lucky number, and the fortune draw. Its codes begin at 65901. */
export default remote({});
