import { atlasOf } from '../../../art/atlas';
import { pictures } from '../../../art/pictures';
import { chatParts, faces, tickerHandle } from './chat';
import { emptyLake, meeting, previewGround, relationPart, relationPartNames } from './social';

export default pictures({
  files: {
    'ui/relation/*.png': relationPart,
    'ui/bg/relation_top.jpg': () => meeting(),
    'ui/bg/profile_preview_bg.jpg': () => previewGround(),
    '**/empty_bg_nodesc.png': () => emptyLake(),
    '**/button_chat_left.png': () => tickerHandle(true),
    '**/button_chat_right.png': () => tickerHandle(false),
  },
  atlases: {
    'ui/relation': () => atlasOf('relation', relationPartNames, relationPart),
    'ui/chat': () => atlasOf('ui/chat', Object.keys(chatParts), (name) => chatParts[name]),
    'ui/face': () => atlasOf('ui/face', Object.keys(faces), (name) => faces[name]),
  },
});
