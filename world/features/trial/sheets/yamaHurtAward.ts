/*
 * Publishes the awards for damage, with their items as references.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { hurtAwards } from '../yamaTiers';

export default sheet<RowOf<'yamaHurtAward'>>(hurtAwards, { awards: 'item' });
