import { type RowOf, sheet } from '../../../game/sheet';
import { passQuests } from '../hunt';

export default sheet<RowOf<'openWeaponPassQuests'>>(
  passQuests.map(({ id: questsId, feature = 0 }, i) => ({ id: i + 1, questsId, feature })),
  { questsId: 'quests' },
);
