import { machineClips } from '../../../art/clip';
import { each, pictures, upTo } from '../../../art/pictures';
import { announcement, fisherTitle, hiddenFish, photo } from './album';
import * as controls from './controls';
import { frames } from './figures';
import { fish, fishIds } from './fish';
import { fisherman } from './fisherman';
import * as places from './places';
import { float, frozenLake, jetty, lake, thread, waterEffects, wonderLake } from './water';

export default pictures({
  files: {
    'bones/fisherman.json': () => ({ json: fisherman().file }),
    'ui/bg/fish_game_bg.jpg': lake,
    'ui/bg/fish_game_ice_bg.jpg': frozenLake,
    'ui/bg/fish_game_high_bg.jpg': wonderLake,
    'ui/bg/fish_game_jetty.png': jetty,
    'ui/bg/career_*.png': places.careerCard,
    'ui/bg/fish_map_bg.jpg': places.waterMap,
    'ui/bg/fish_ground_*.png': places.waterStrip,
    'ui/bg/fish_buyer.png': places.buyer,
    'ui/fish/special.png': places.special,
    'ui/career/btn_photo.png': () => controls.sceneButton('book'),
    'ui/career/btn_award.png': () => controls.sceneButton('chest'),
    'ui/bg/text_effect_bg.png': announcement,
    'fisher/photo_*.png': photo,
    'fisher/fisher_title_*.png': each(fisherTitle, upTo(5)),
    'ui/fish/hidden_fish.png': hiddenFish,
    'ui/fish/btn_start.png': controls.castButton,
    'ui/fish/btn_catch.png': controls.pullButton,
    'ui/fish/btn_reel.png': controls.reelButton,
    'ui/fish/btn_photo.png': () => controls.sceneButton('book'),
    'ui/fish/btn_bag.png': () => controls.sceneButton('fish'),
    'ui/fish/btn_ground.png': () => controls.sceneButton('map'),
    'ui/fish/catch_bar_bg.png': controls.ringGround,
    'ui/fish/catch_bar.png': controls.ringFill,
    'ui/fish/force_bar_bg.png': controls.forceGround,
    'ui/fish/force_bar.png': controls.forceZone,
    'ui/fish/fish_gou.png': controls.forceHook,
    'ui/fish/fish_catch_1.png': controls.biteMark,
    'ui/fish/fish_catch_2.png': controls.biteWords,
    'ui/fish/wait_text_*.png': each(controls.waitingGlyph, upTo(5, 0)),
    'ui/fish/leader.png': () => controls.teamMark('隊長', '#B4560A'),
    'ui/fish/ready.png': () => controls.teamMark('已準備', '#147514'),
    'ui/fish/float.png': float,
    'ui/fish/fish_line.png': thread,
  },
  atlases: {
    'role/thing_fishing_*/*_*': machineClips(frames),
    'bones/fisherman.parts': () => fisherman().parts('fisherman.parts'),
  },
  effects: waterEffects,
  things: Object.fromEntries(fishIds.map((id) => [`fish_${id}`, fish(id)])),
});
