import { thingIn } from '../../../art/named';
import { pictures } from '../../../art/pictures';
import { headPainting } from './headPainting';

export default pictures({
  files: {
    'ui/bg/head/*.jpg': (name) => headPainting(name, thingIn(name)),
  },
});
