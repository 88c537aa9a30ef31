import { gu } from '../../../art/creature';
import { at, type Drawing } from '../../../art/draw';
import { pictures } from '../../../art/pictures';
import { body } from '../../../art/portrait';
import { row } from '../../../sheets';

const creature = (id: string): Drawing => ({ width: 640, height: 760, body: at(320, 420, gu(id), 5.4) });

export default pictures({
  files: {
    'body/gu/*.png': (id) => {
      const { assetsId } = row('gu', id) ?? {};
      return assetsId ? body(String(assetsId)) : creature(id);
    },
    'soul/gumu/*.png': creature,
  },
});
