import { effectSheet } from '../../../art/effect';
import { growthEffects } from '../art/showcase';

export default effectSheet(growthEffects);
