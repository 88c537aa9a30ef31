import { remote } from '../../game/remote';

/** The snowman and the tree. Its codes begin at 65501. */
export default remote({});
