import { remote } from '../../game/remote';

/** Permits, whose goals bring awards. Its codes begin at 46501. */
export default remote({});
