import { effectSheet } from '../../../art/effect';
import { trainEffects } from '../art/training';

export default effectSheet(trainEffects);
