import { type RowOf, sheet } from '../../../game/sheet';
import { talk } from '../../pve/sheets/dialogue';
import { LEVEL_PASSED } from '../towerFloors';

const keeper = { leftName: '守霧人', leftAssets: 440106 };

export default sheet<RowOf<'dialogue'>>([
  talk(
    LEVEL_PASSED,
    keeper,
    ['……霧散了。三十年沒人走到這一階。', '再往上是什麼？'],
    ['是怕你的東西。你走得越穩，牠們逃得越快。', '那就不必我動手了。'],
    ['別高興得太早。不逃的那些，才是真的。'],
  ),
]);
