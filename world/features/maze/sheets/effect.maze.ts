/*
 * Passes the drawn maze effects through the shared effectSheet helper.
 */
import { effectSheet } from '../../../art/effect';
import { mazeEffects } from '../art/effects';

export default effectSheet(mazeEffects);
