/*
 * Makes the egg effects from the art folder into sheet rows.
 */
import { effectSheet } from '../../../art/effect';
import { eggEffects } from '../art/egg';

export default effectSheet(eggEffects);
