/*
 * Publishes the bosses without life and power, which stay out of the sheet.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { yamaBosses } from '../yamaTiers';

export default sheet<RowOf<'yamaBoss'>>(
  yamaBosses.map(({ life: _, power: __, ...boss }) => boss),
  { pointId: 'pvePoint', rankType: 'rank', skills: 'skill' },
  ['stage'],
);
