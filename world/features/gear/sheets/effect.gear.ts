import { effectSheet } from '../../../art/effect';
import { gearEffects } from '../art/effects';

export default effectSheet(gearEffects);
