import { type RowOf, sheet } from '../../../game/sheet';

/** Ways that are walked. */
export default sheet<RowOf<'questsPath'>>([
  { path: 'npc', name: '江湖人士處' },
  { path: 'pveScene', name: '野外' },
  { path: 'sceneRole', name: '尋蹤' },
  { path: 'guRumor', name: '蠱母傳聞' },
  { path: 'point', name: '野外' },
  { path: 'openMinePath', name: '玄鐵礦' },
  { path: 'demon', name: '妖王' },
]);
