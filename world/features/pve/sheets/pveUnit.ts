import { type RowOf, sheet } from '../../../game/sheet';

const METAL = 1;
const WOOD = 2;
const WATER = 3;
const FIRE = 4;
const EARTH = 5;

/** How those look who fight for the story. */
export default sheet<RowOf<'pveUnit'>>(
  [
    { id: 1, name: '山賊', assets: 410101, elementType: EARTH },
    { id: 2, name: '偷油鼬', assets: 410102, elementType: FIRE },
    { id: 3, name: '小鼬', assets: 410103, elementType: FIRE },
    { id: 4, name: '撕頁獺', assets: 420103, elementType: WATER },
    { id: 5, name: '空殼燈', assets: 440101, elementType: WOOD },
    { id: 6, name: '磨影', assets: 440107, elementType: METAL },
    { id: 7, name: '石七', assets: 110105, elementType: EARTH },
    { id: 8, name: '馱霧牛', assets: 410106, elementType: WATER },
    { id: 9, name: '閘底水鬼', assets: 420105, elementType: WATER },
    { id: 10, name: '箱中客', assets: 430104, elementType: WOOD },
    { id: 11, name: '攔路客', assets: 110148, elementType: METAL },
  ],
  { assets: 'assets', elementType: 'warriorElement' },
);
