import { effectSheet } from '../../../art/effect';
import { sceneEffects } from '../art/sceneEffects';

export default effectSheet(sceneEffects);
