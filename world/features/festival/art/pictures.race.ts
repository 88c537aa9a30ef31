import { machineClips } from '../../../art/clip';
import { each, pictures, upTo } from '../../../art/pictures';
import { racerFrames } from './racers';
import * as track from './racetrack';

export default pictures({
  files: {
    'map/petrace/map_*.jpg': each(track.track, upTo(4, 0)),
    'map/petrace/start_line.png': track.raceLine,
    'ui/bg/festival/petrace.jpg': () => track.track('1'),
    'ui/petrace/end_point_flag.png': track.endFlag,
    'ui/petrace/head_*.png': track.head,
    'ui/petrace/player_*.png': track.marker,
    'ui/petrace/skill_*.png': each(track.skillIcon, upTo(8)),
    'ui/petrace/silk_bag_*.png': each(track.bag, upTo(4)),
    'ui/petrace/pet_race_end_stage.png': track.podium,
  },
  atlases: { 'role/thing_racing_*/*_*': machineClips(racerFrames) },
  effects: track.raceEffects,
});
