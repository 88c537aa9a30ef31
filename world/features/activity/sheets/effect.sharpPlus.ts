import { effectSheet } from '../../../art/effect';
import { sharpEffects } from '../art/sharpEffects';

export default effectSheet(sharpEffects);
