/*
 * Lists all rumours, each with the one dialogue derived from its id: 7101 points to 1002177101.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { dialogueOf, rumorKinds } from '../rumorKinds';

export default sheet<RowOf<'guRumor'>>(
  rumorKinds.map((kind) => {
    const { id, name, color, hide, desc, assetsId } = kind;
    return { id, name, color, hide, desc, assetsId, dialogues: [dialogueOf(kind)] };
  }),
  { color: 'color', assetsId: 'assets', dialogues: 'dialogue' },
);
