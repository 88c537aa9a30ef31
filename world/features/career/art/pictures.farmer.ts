import { each, pictures, upTo } from '../../../art/pictures';
import { cropPhoto, farmThings, planted } from './crops';
import * as farm from './farm';
import { farmEffects } from './farmEffects';
import { cropClip, dogClip } from './farmFigures';

export default pictures({
  files: {
    'ui/bg/farm_bg.jpg': farm.field,
    'ui/farm/beds.png': farm.beds,
    'ui/bg/farm_buyer.png': farm.grainBuyer,
    'farmer/farmer_title_*.png': each(farm.farmerTitle, upTo(5)),
    'farmer/photo_*.png': cropPhoto,
    'farmer/land_*.png': each((level) => farm.land(Number(level), false), upTo(6, 0)),
    'farmer/dry_*.png': each((level) => farm.land(Number(level), true), upTo(6, 0)),
    'ui/farm/light.png': farm.light,
    'ui/farm/seedling.png': farm.seedling,
    ...Object.fromEntries(Object.entries(farm.signs).map(([name, draw]) => [`ui/farm/${name}.png`, draw])),
    'ui/farm/btn_reap.png': () => farm.farmButton('crop'),
    'ui/farm/btn_visit.png': () => farm.farmButton('map'),
    'ui/farm/btn_store.png': () => farm.farmButton('pouch'),
    'ui/farm/btn_log.png': () => farm.farmButton('scroll'),
  },
  atlases: {
    'role/farm_crop_*/*_*': cropClip(planted),
    'role/farm_dog_*/*_*': dogClip,
  },
  effects: farmEffects,
  things: farmThings,
});
