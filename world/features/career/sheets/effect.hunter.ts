/*
 * Turns the hunting effects into rows of the effect sheet.
 */
import { effectSheet } from '../../../art/effect';
import { huntEffects } from '../art/huntEffects';

export default effectSheet(huntEffects);
