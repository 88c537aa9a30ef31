import { effectSheet } from '../../../art/effect';
import { clanEffects } from '../art/effects';

export default effectSheet(clanEffects);
