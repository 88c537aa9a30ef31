/*
 * Offers portraits, frames and setting buttons as files, and the first two also as things for use
 * in other drawings.
 */
import { at, type Drawing } from '../../../art/draw';
import { pictures } from '../../../art/pictures';
import { head } from '../../../art/portrait';
import { rowsOf } from '../../../sheets';
import { avatarBox, settingButtons } from './settings';

/** Around (0, 0), as large as a thing. */
const asThing = ({ width, body }: Drawing, size: number) => at(-size / 2, -size / 2, body, size / width);
const heads = rowsOf('avatar').map(({ id }) => [`head_${id}`, asThing(head(`${id}`), 62)]);
/**
 * A frame is 120 wide and shrinks to 74, so its ring of radius 43 ends at about 26.5.
 */
const frames = rowsOf('avatarBox').map(({ id }) => [`frame_${id}`, asThing(avatarBox(`${id}`), 74)]);

/**
 * A name like 1001_1.png fits both box patterns; the narrower one stands first and asks for gray.
 */
export default pictures({
  files: {
    'avatar/box/*_1.png': (id) => avatarBox(id, true),
    'avatar/box/*.png': (id) => avatarBox(id),
    'avatar/*.png': (id) => head(id),
    '**/button_*.png': (_, name) => settingButtons[name],
  },
  things: Object.fromEntries([...heads, ...frames]),
});
