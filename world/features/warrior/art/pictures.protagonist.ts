import { each, pictures, upTo } from '../../../art/pictures';
import {
  attributeIcon,
  colorHead,
  groupTitle,
  practice,
  socket,
  teamBanner,
  teamGround,
  trendMark,
} from './protagonist';

export default pictures({
  files: {
    'skill/major/*.png': groupTitle,
    'skill/team/*.png': teamBanner,
    'skill/team/bg_*.png': teamGround,
    'ui/bg/major_skill_head.png': practice,
    'ui/bg/title_color_head.png': colorHead,
    'ui/custom/attr_*.png': attributeIcon,
    'ui/warrior/skill_socket_*.png': socket,
    'ui/warrior/skill_trend_*.png': each(trendMark, upTo(3)),
  },
});
