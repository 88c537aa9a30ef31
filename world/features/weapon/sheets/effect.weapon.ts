import { effectSheet } from '../../../art/effect';
import { forgeEffects } from '../art/forge';

export default effectSheet(forgeEffects);
