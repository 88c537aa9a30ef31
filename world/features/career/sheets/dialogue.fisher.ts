/*
 * Holds the fish buyer's shop talk and the scale man's lines about an old fish. Accepting his
 * request passes 20000060, the number that his dialogue ids extend by two digits.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { scaleMan, talk } from '../../pve/sheets/dialogue';

export default sheet<RowOf<'dialogue'>>([
  {
    id: 1005953101,
    detailList: [
      {
        leftName: '收魚人',
        leftAssets: 110155,
        left: '活的死的都收，只是別講價。我跟魚學的，不開口。',
        leftActions: '賣魚#fishShopSell#0&看看貨#fishShopBuy#0&告辭#cancel#0',
      },
    ],
  },
  talk(
    2000006001,
    scaleMan,
    ['船塢底下住著一條魚，比老朽的秤還老。', '讓牠住。'],
    ['牠吞了我一個秤砣。三斤六兩，至今沒還。', '', '我去釣牠上來#accept#20000060&魚也有難處#cancel#'],
  ),
  talk(2000006002, scaleMan, ['牠認得欠條。你一下鉤，牠就知道是誰託的。']),
  talk(2000006004, scaleMan, ['……三斤六兩，一錢不少。', '牠自己倒重了許多。'], ['那是利息。魚比人講信用。']),
]);
