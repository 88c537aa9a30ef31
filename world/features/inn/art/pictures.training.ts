import { machineClips } from '../../../art/clip';
import { pictures } from '../../../art/pictures';
import * as training from './training';

export default pictures({
  files: {
    'ui/bg/train_bg.jpg': training.yard,
    'ui/bg/train_floor_unlock.png': () => training.floor(true),
    'ui/bg/train_floor_lock.png': () => training.floor(false),
    'ui/train/finished.png': training.finished,
  },
  atlases: { 'role/thing_train_*/*_*': machineClips(training.frames) },
  effects: training.trainEffects,
});
