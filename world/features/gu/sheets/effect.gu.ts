/*
 * Builds the effect sheet from the clips in guEffects.
 */
import { effectSheet } from '../../../art/effect';
import { guEffects } from '../art/effects';

export default effectSheet(guEffects);
