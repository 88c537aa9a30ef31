import { pictures } from '../../../art/pictures';
import { dish } from './dishes';
import { growthPictures } from './growth';

export default pictures({
  files: { ...growthPictures, 'inn/dish/*_big.png': (type) => dish(Number(type), 2.5) },
});
