import { title } from '../../../art/lettering';
import { pictures } from '../../../art/pictures';
import { itemIcon } from '../../../assets/names';

export default pictures({
  files: {
    'inn/furniture/*.png': (id) => itemIcon(id, 180),
    'inn/grade/name_*.png': (grade) =>
      title(['陋室', '小館', '酒肆', '名樓', '江湖第一樓'][Number(grade) - 1] ?? '客棧'),
  },
});
