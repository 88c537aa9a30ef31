import { effectSheet } from '../../../art/effect';
import { starEffects } from '../art/stars';

export default effectSheet(starEffects);
