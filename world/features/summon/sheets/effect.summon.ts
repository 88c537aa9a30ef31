import { effectSheet } from '../../../art/effect';
import { summonEffects } from '../art/things';

export default effectSheet(summonEffects);
