import { type RowOf, sheet } from '../../../game/sheet';
import { ownTalks, talks } from '../talks';

const talk = (id: number, lines: string[]): RowOf<'favorDialogue'> => ({
  id,
  lines: lines.map((content, turn) => ({ content, ...(turn % 2 && { isSelf: true }) })),
});

export const ownTalkIds = (warriorId: number) => (ownTalks[warriorId] ?? []).map((_, i) => warriorId * 10 + i);

export default sheet<RowOf<'favorDialogue'>>([
  ...talks.map((lines, i) => talk(i + 1, lines)),
  ...Object.keys(ownTalks).flatMap((warriorId) =>
    ownTalkIds(Number(warriorId)).map((id, i) => talk(id, ownTalks[Number(warriorId)][i])),
  ),
]);
