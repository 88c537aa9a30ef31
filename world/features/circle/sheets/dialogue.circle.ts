import { type RowOf, sheet } from '../../../game/sheet';
import { talk } from '../../pve/sheets/dialogue';

export default sheet<RowOf<'dialogue'>>([
  talk(
    1061970801,
    { leftName: '尋寶人', leftAssets: 110113 },
    ['埋東西的人，總會回頭看一眼。我就跟著他們的眼睛走。', '那你挖到了什麼？'],
    ['多半是罐子。帶上羅盤去，針停了再邁步，別挖錯人家的醃菜。'],
  ),
]);
