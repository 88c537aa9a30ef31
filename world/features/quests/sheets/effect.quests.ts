/*
 * Registers the effects drawn for memories as rows of the effect sheet.
 */
import { effectSheet } from '../../../art/effect';
import { memoryEffects } from '../art/memory';

export default effectSheet(memoryEffects);
