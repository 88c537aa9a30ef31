import { pictures } from '../../../art/pictures';
import { gradeOf } from '../../../assets/names';
import { emptySlot, formCard, outlook, roundButton, tallCard, terrace } from './partners';

export default pictures({
  files: {
    'warrior/tall/*.png': (id) => tallCard(id, gradeOf(id)),
    'warrior/form/*.png': (id) => formCard(id, gradeOf(id)),
    'ui/bg/warrior_recruit_bg_*.png': (color) => terrace(Number(color) - 1),
    'ui/bg/form_bg.jpg': () => outlook('dusk'),
    'ui/bg/handbook_bg.jpg': () => outlook('night'),
    'ui/equip/icon_equip_*.png': emptySlot,
    'ui/warrior/round_*.png': roundButton,
  },
  atlasParts: {
    'ui/equip': () => ['601', '602', '603', '604', '604_43', '605', '606'].map((slot) => `icon_equip_${slot}`),
  },
});
