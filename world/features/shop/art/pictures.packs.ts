import { each, pictures, upTo } from '../../../art/pictures';
import * as packs from './packPaintings';

export default pictures({
  files: {
    'gift/gift_bg_*.png': (number) => packs.newcomerStrip(Number(number)),
    'gift/fund_growth.png': () => packs.fundCard('成長', 'coin'),
    'gift/fund_tower.png': () => packs.fundCard('登塔', 'ingot'),
    'gift/fund_banner.png': packs.fundBanner,
    'ui/gift/video.png': () => packs.videoMark(34),
    'ui/gift/video_notice.png': () => packs.videoMark(72),
    'ui/gift/video_reel.png': packs.reel,
    'ui/gift/video_*.png': each((moment) => (Number(moment) ? packs.film(Number(moment)) : null), upTo(4)),
  },
});
