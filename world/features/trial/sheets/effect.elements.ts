/*
 * Turns the imported element effects into a sheet, adding nothing to them here.
 */
import { effectSheet } from '../../../art/effect';
import { elementEffects } from '../art/elementEffects';

export default effectSheet(elementEffects);
