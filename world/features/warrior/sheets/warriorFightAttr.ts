import { type RowOf, sheet } from '../../../game/sheet';

/** The attributes that count in a fight, and what one point of each is worth. */
export default sheet<RowOf<'warriorFightAttr'>>([
  { id: 'hp', name: '生命', fc: 0.2 },
  { id: 'att', name: '攻擊', fc: 2 },
  { id: 'phyAtt', name: '物理攻擊', fc: 2 },
  { id: 'magAtt', name: '仙術攻擊', fc: 2 },
  { id: 'phyDef', name: '物理防禦', fc: 1.5 },
  { id: 'magDef', name: '仙術防禦', fc: 1.5 },
  { id: 'agi', name: '身法', fc: 4 },
  { id: 'luck', name: '氣運', fc: 4 },
  { id: 'cr', name: '暴擊率', fc: 30 },
  { id: 'absDmg', name: '真實傷害', fc: 3 },
]);
