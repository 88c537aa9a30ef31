import { atlasOf } from '../../../art/atlas';
import type { Drawing } from '../../../art/draw';
import { object } from '../../../art/object';
import { pictures } from '../../../art/pictures';
import { chatParts, faces, tickerHandle } from './chat';
import { nothing } from './nothing';
import { meeting, previewGround, relationPart, relationPartNames } from './social';

/** Two who stand together. */
const friends: Drawing = {
  width: 88,
  height: 88,
  body: object('person', 60, 40, 0.95) + object('person', 32, 48, 1.1),
};

export default pictures({
  files: {
    'feature/icon/100202.png': () => friends,
    'ui/relation/*.png': relationPart,
    'ui/bg/relation_top.jpg': () => meeting(),
    'ui/bg/profile_preview_bg.jpg': () => previewGround(),
    'ui/bg/empty_*.png': nothing,
    '**/button_chat_left.png': () => tickerHandle(true),
    '**/button_chat_right.png': () => tickerHandle(false),
  },
  atlases: {
    'ui/relation': () => atlasOf('relation', relationPartNames, relationPart),
    'ui/chat': () => atlasOf('ui/chat', Object.keys(chatParts), (name) => chatParts[name]),
    'ui/face': () => atlasOf('ui/face', Object.keys(faces), (name) => faces[name]),
  },
});
