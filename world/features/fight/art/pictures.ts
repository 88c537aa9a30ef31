import { banner } from '../../../art/lettering';
import { skinned } from '../../../art/named';
import { each, pictures, upTo } from '../../../art/pictures';
import { caption } from '../../../art/words';
import { nameOf, skillIcon } from '../../../assets/names';
import { rowsOf } from '../../../sheets';
import { fightEffects } from './effects';
import { buffIcon, fightPart, fightPartNames, skillName } from './fight';
import { flying } from './flying';
import { dragMarker, formationCell, guardName, turnBadge } from './formation';
import { fightGround } from './grounds';
import { fighter, newSkillCard, resultSigns, verdicts } from './verdict';

const board = () => skinned('board', 300, 130);

export default pictures({
  files: {
    '**/element_character_*.png': (_, id) => guardName(id),
    'scene/fight_*.jpg': fightGround,
    'ui/fight/*/*.png': (_, name) => fightPart(name),
    'ui/bg/*.png': fightPart,
    'ui/bg/new_skill_bg.png': newSkillCard,
    'ui/bg/fight_result_*.png': (part) => verdicts[part]?.() ?? null,
    'body/won/*.png': (id) => fighter(id, true),
    'body/lost/*.png': (id) => fighter(id, false),
    'skill/name/*.png': (icon) => skillName(nameOf('skill', icon) || caption(icon) || '絕技'),
    'skill/team/title_*.png': (id) => banner(nameOf('teamSkill', id) || nameOf('skill', id) || '合擊'),
    'skill/buff/*.png': buffIcon,
    'skill/*.png': (icon) => skillIcon(icon),

    '**/cell_*.png': (_, state) =>
      /^(free|taken|over|closed|foe|foe_taken)$/.test(state) ? formationCell(state) : null,
    '**/choose.png': dragMarker,
    '**/fight_desc_bg.png': board,
    '**/sharp_plus_boss_change.png': board,
    'ui/fight/formation/speed_*.png': each(turnBadge, upTo(12)),
    ...flying,
    ...resultSigns,
  },
  atlasParts: {
    'ui/fight/before': () => [
      ...fightPartNames.before,
      ...['icon_morale', 'icon_morale_big', 'fight_icon_1', 'fight_icon_2', 'fight_icon_3'],
    ],
    'ui/fight/core': () => [...fightPartNames.core, ...rowsOf('buff').flatMap(({ text = [] }) => text)],
    'ui/fight/formation': () => fightPartNames.formation,
  },
  effects: fightEffects,
});
