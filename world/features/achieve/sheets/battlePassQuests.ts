import { type RowOf, sheet } from '../../../game/sheet';
import { bounties } from '../bounties';

export default sheet<RowOf<'battlePassQuests'>>(
  bounties.map(([questsId, group]) => ({ questsId, group })),
  { questsId: 'quests' },
  ['questsId'],
);
