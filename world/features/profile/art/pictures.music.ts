/*
 * Binds the music room's file names to its drawings, with covers chosen by icon.
 */
import { pictures } from '../../../art/pictures';
import { cover, hanging, pauseButton, playButton } from './music';

export default pictures({
  files: {
    'inn/music/*.png': cover,
    'ui/fairysound/scroll.png': hanging,
    'ui/fairysound/play.png': playButton,
    'ui/fairysound/pause.png': pauseButton,
  },
});
