/*
 * Turns the water effects into rows of the effect sheet.
 */
import { effectSheet } from '../../../art/effect';
import { waterEffects } from '../art/water';

export default effectSheet(waterEffects);
