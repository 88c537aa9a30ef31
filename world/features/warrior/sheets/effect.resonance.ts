import { effectSheet } from '../../../art/effect';
import { resonanceEffects } from '../art/resonanceEffects';

export default effectSheet(resonanceEffects);
