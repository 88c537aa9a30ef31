/*
 * Turns the farm effects into rows of the effect sheet.
 */
import { effectSheet } from '../../../art/effect';
import { farmEffects } from '../art/farmEffects';

export default effectSheet(farmEffects);
