/*
 * Turns each rumour kind, known or hidden, into one dialogue row. The type comes after the spread,
 * so it wins over one that talk may set.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { talk } from '../../pve/sheets/dialogue';
import { dialogueOf, rumorKinds } from '../rumorKinds';

/** A rumour, which ends with the day. */
const RUMOR = 15;

export default sheet<RowOf<'dialogue'>>(
  rumorKinds.map((kind) => ({
    ...talk(dialogueOf(kind), { leftName: kind.name, leftAssets: kind.assetsId }, kind.talk),
    dialogueType: RUMOR,
  })),
);
