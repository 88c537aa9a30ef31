import { effectSheet } from '../../../art/effect';
import { fightEffects } from '../art/effects';

export default effectSheet(fightEffects);
