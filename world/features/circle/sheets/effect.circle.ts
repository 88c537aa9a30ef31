import { effectSheet } from '../../../art/effect';
import { digEffects } from '../art/effects';

export default effectSheet(digEffects);
