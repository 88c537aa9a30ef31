import { type RowOf, sheet } from '../../../game/sheet';

/** Boxes that stand in scenes, by their points. The first chapter has none. */
export default sheet<RowOf<'sceneBox'>>([], { id: 'pvePoint' });
