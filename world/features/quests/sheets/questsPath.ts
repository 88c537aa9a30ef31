import { type RowOf, sheet } from '../../../game/sheet';

/** Ways that the client can send a player. */
export default sheet<RowOf<'questsPath'>>(
  [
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
    { path: 'idle', name: '掛機', feature: 31001 },
    { path: 'mirage', name: '須臾幻境', feature: 10050103 },
    { path: 'sword', name: '練劍', feature: 10050107 },
    { path: 'artifact', name: '仙器', feature: 100305 },
    { path: 'gu', name: '靈蠱', feature: 100217 },
    { path: 'friend', name: '好友', feature: 100202 },
    { path: 'chat', name: '聊天', feature: 100203 },
    { path: 'innShout', name: '吆喝', feature: 100209 },
    { path: 'innDraw', name: '招財', feature: 100211 },
    { path: 'train', name: '練功房', feature: 100216 },
    { path: 'clanCard', name: '仙盟翻牌', feature: 70010302 },
    { path: 'clanFeed', name: '守護獸', feature: 70010401 },
  ],
  { feature: 'feature' },
  ['path'],
);
