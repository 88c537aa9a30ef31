import { machineClips } from '../../../art/clip';
import { pictures } from '../../../art/pictures';
import { racerFrames } from './racers';
import * as track from './racetrack';

export default pictures({
  files: {
    'map/petrace/map_*.jpg': track.track,
    'map/petrace/start_line.png': track.raceLine,
    'ui/bg/festival/petrace.jpg': () => track.track('1'),
    'ui/petrace/end_point_flag.png': track.endFlag,
    'ui/petrace/head_*.png': track.head,
    'ui/petrace/player_*.png': track.marker,
    'ui/petrace/skill_*.png': track.skillIcon,
    'ui/petrace/silk_bag_*.png': track.bag,
    'ui/petrace/pet_race_end_stage.png': track.podium,
  },
  atlases: { 'role/thing_racing_*/*_*': machineClips(racerFrames) },
  effects: track.raceEffects,
});
