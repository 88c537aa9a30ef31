import { effectSheet } from '../../../art/effect';
import { raceEffects } from '../art/racetrack';

export default effectSheet(raceEffects);
