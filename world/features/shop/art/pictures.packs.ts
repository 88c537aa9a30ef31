import { object } from '../../../art/object';
import { pictures } from '../../../art/pictures';
import * as packs from './packPaintings';

const icon = (thing: Parameters<typeof object>[0]) => () => ({
  width: 88,
  height: 88,
  body: object(thing, 44, 44, 88 / 76),
});

export default pictures({
  files: {
    'feature/icon/5006.png': icon('jar'),
    'feature/icon/500601.png': icon('candle'),
    'feature/icon/500602.png': icon('scroll'),
    'feature/icon/500603.png': icon('mooncake'),
    'feature/icon/500604.png': icon('mask'),
    'feature/icon/910105.png': icon('sword'),
    'feature/icon/910106.png': icon('feather'),
    'feature/icon/910107.png': icon('jar'),
    'feature/icon/910108.png': icon('ingot'),
    'feature/icon/30001.png': icon('coin'),
    'gift/gift_bg_*.png': (number) => packs.newcomerStrip(Number(number)),
    'gift/fund_growth.png': () => packs.fundCard('成長', 'coin'),
    'gift/fund_tower.png': () => packs.fundCard('登塔', 'ingot'),
    'gift/fund_banner.png': packs.fundBanner,
    'ui/gift/video.png': () => packs.videoMark(34),
    'ui/gift/video_notice.png': () => packs.videoMark(72),
    'ui/gift/video_reel.png': packs.reel,
    'ui/gift/video_*.png': (moment) => (Number(moment) ? packs.film(Number(moment)) : null),
  },
});
