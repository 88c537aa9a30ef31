import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'questsType'>>([
  { id: 'talentStar', name: '天賦', path: 'talent', canPath: true },
  { id: 'elfLevel', name: '禦靈', path: 'elf', canPath: true },
  { id: 'foster', name: '修煉', path: 'foster', canPath: true },
  { id: 'strengthen', name: '強化', path: 'gear', canPath: true, feature: 900201 },
  { id: 'warriorLevel', name: '夥伴升級', path: 'partner', canPath: true },
  { id: 'warriorLottery', name: '召喚', path: 'warriorLottery', canPath: true },
]);
