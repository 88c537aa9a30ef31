import { type RowOf, sheet } from '../../../game/sheet';
import { SKILL_PAGE, TEAM_SCORE } from '../majorSkills';

const material = { category: 340 };

export default sheet<RowOf<'item'>>([
  { id: SKILL_PAGE, name: '武學殘頁', color: 3, icon: 'book+shard', desc: '學習與提升主角的技能。', ...material },
  { id: TEAM_SCORE, name: '合擊譜', color: 5, icon: 'book+swords', desc: '啟動與提升合擊技。', ...material },
]);
