import { pictures, upTo } from '../../../art/pictures';
import { warningBand } from './flightParts';
import * as tiles from './tiles';

export default pictures({
  files: {
    'ui/bg/festival/removefloor.jpg': () => tiles.tileHead(),
    'ui/bg/festival/removefloor_table.jpg': tiles.table,
    'ui/game/announce_band.png': warningBand,
    'ui/removefloor/*.png': tiles.tilePicture,
    'ui/removefloor/item_bg.png': tiles.tileGround,
    'ui/removefloor/mask.png': tiles.tileMask,
    'ui/removefloor/*Btn.png': tiles.tool,
    'ui/removefloor/harder.png': tiles.harder,
    'ui/removefloor/won.png': tiles.won,
    'ui/removefloor/lost.png': tiles.lost,
  },
  atlasParts: { 'ui/removefloor': () => upTo(12).map(String) },
});
