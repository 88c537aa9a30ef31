import { remote } from '../../game/remote';

const WEAPONS = 22;

export default remote({ singlePacks: [WEAPONS] });
