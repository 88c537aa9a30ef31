import { type RowOf, sheet } from '../../../game/sheet';
import { parts } from '../artifacts';

export default sheet<RowOf<'item'>>(
  parts.map(({ artifactId: id, name, color, category, icon }) => ({
    id,
    name,
    color,
    category,
    stack: 1,
    icon,
    desc: '主角所佩仙器，集齊一套另有加成。',
  })),
);
