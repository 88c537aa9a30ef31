import { remote } from '../../game/remote';

/** The circle's login gifts, its rebate on draws, its packs and the daily question. Its codes begin at 46701. */
export default remote({});
