import { type RowOf, sheet } from '../../../game/sheet';

/** Ways that the client can send a player. Without a feature they are walked. */
export default sheet<RowOf<'questsPath'>>(
  [
    { path: 'npc', name: '江湖人士處' },
    { path: 'pveScene', name: '野外' },
    { path: 'sceneRole', name: '尋蹤' },
    { path: 'guRumor', name: '蠱母傳聞' },
    { path: 'point', name: '野外' },
    { path: 'openMinePath', name: '玄鐵礦' },
    { path: 'demon', name: '妖王' },
    { path: 'shop', name: '商店', feature: 8003 },
    { path: 'arena', name: '競技場', feature: 10050101 },
    { path: 'areaArena', name: '跨服競技場', feature: 10050104 },
    { path: 'trial', name: '試煉', feature: 1005 },
    { path: 'inn', name: '客棧', feature: 1002 },
    { path: 'partner', name: '夥伴', feature: 1004 },
    { path: 'partnerLevel', name: '夥伴升級', feature: 1004, guide: 1014001 },
    { path: 'dress', name: '夥伴裝備', feature: 1004, guide: 11801 },
    { path: 'tower', name: '試煉塔', feature: 1005010202, guide: 12204 },
    { path: 'clan', name: '仙盟', feature: 7001 },
    { path: 'maze', name: '迷宮', feature: 7002 },
    { path: 'favor', name: '好感', feature: 12001 },
    { path: 'warriorLottery', name: '召喚', feature: 5008 },
  ],
  { feature: 'feature' },
  ['path'],
);
