import { remote } from '../../game/remote';

/** The seven days of logging in, and the questionnaire. Its codes begin at 46301. */
export default remote({});
