import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'questsPath'>>([
  { path: 'festivalExchange', name: '節慶兌換', feature: 501810 },
  { path: 'festivalGift', name: '節慶禮包', feature: 501803 },
  { path: 'festivalEggs', name: '砸金蛋', feature: 501813 },
  { path: 'festivalFishing', name: '節慶釣魚', feature: 50180903 },
  { path: 'festivalBeast', name: '年獸', feature: 501819 },
  { path: 'festivalBeastGift', name: '年獸禮包', feature: 50181901 },
  { path: 'festivalMoney', name: '節慶錢袋', feature: 501817 },
  { path: 'petRace', name: '靈寵賽跑', feature: 501820 },
  { path: 'petRaceQuests', name: '賽跑任務', feature: 50182002 },
  { path: 'petRaceShop', name: '賽跑商店', feature: 50182003 },
  { path: 'monster', name: '討伐妖獸', feature: 502201 },
  { path: 'monsterGift', name: '討妖禮包', feature: 502203 },
  { path: 'monsterQuests', name: '討妖任務', feature: 502202 },
]);
