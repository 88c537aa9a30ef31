import { remote } from '../../game/remote';

const ARTIFACTS = 14;

export default remote({ singlePacks: [ARTIFACTS] });
