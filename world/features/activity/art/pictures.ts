import { thingIn } from '../../../art/named';
import { pictures } from '../../../art/pictures';
import { eventPaintings } from './eventPaintings';
import { headPainting } from './headPainting';

export default pictures({
  files: {
    'ui/bg/head/*.jpg': (name) => eventPaintings[name]?.() ?? headPainting(name, thingIn(name)),
  },
});
