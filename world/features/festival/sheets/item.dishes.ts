import { type RowOf, sheet } from '../../../game/sheet';
import { dishOf, GOOD, PERFECT, PLAIN, recipes, seasonings } from '../recipes';

const GRADES = [
  { color: PLAIN, prefix: '家常', desc: '火候還差一點。送給夥伴，他不會說破。' },
  { color: GOOD, prefix: '鮮香', desc: '隔著兩條街都聞得到。夥伴會喜歡。' },
  { color: PERFECT, prefix: '完美', desc: '一口下去，誰也不說話。送給夥伴，或留著看一眼。' },
];

export default sheet<RowOf<'item'>>([
  ...seasonings.map(({ id, name }, i) => ({
    id,
    name,
    color: 2,
    category: 2202,
    icon: `seasoning${i + 1}`,
    desc: '節慶料理的佐料，灶上隨時都有。',
  })),
  ...recipes.flatMap(({ id, name }) =>
    GRADES.map(({ color, prefix, desc }) => ({
      id: dishOf(id, color),
      name: prefix + name,
      color,
      category: 2203,
      target: id,
      icon: `dish${id}`,
      desc,
    })),
  ),
]);
