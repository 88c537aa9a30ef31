import { effectSheet } from '../../../art/effect';
import { airWarEffects } from '../art/flightEffects';

export default effectSheet(airWarEffects);
