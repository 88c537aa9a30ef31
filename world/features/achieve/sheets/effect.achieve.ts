import { effectSheet } from '../../../art/effect';
import { effects } from '../art/effects';

export default effectSheet(effects);
