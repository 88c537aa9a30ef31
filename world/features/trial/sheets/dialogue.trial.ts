/*
 * Gives one speaker, the keeper, three talks, keyed by constants that the mirage and tower code
 * share. The last two have gaps such as {0} to fill and end in a choice between buying and
 * cancelling.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { talk } from '../../pve/sheets/dialogue';
import { RECOVERY_TALK, REVIVAL_TALK } from '../mirageEvents';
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
  talk(RECOVERY_TALK, keeper, [
    '走了七重，影子都瘦了。{0}，換一盞定神茶，還站著的都能緩回{1}%精力。{2}',
    '',
    '來一盞#xuyuEventBuy#1&不必了#cancel#',
  ]),
  talk(REVIVAL_TALK, keeper, [
    '霧裡躺著你的人：{1}。{0}，我替你把他們叫醒。{2}',
    '',
    '叫醒他們#xuyuEventBuy#1&讓他們歇著#cancel#',
  ]),
]);
