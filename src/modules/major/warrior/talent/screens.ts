import type { WarriorInfoContext } from '@/model/meta/warrior/WarriorInfoContext';
import { page, registerScreens } from '@/view';
import { TalentView } from './TalentView';
import { TalentViewMediator } from './TalentViewMediator';

registerScreens([page(10040102, ({ warrior }: WarriorInfoContext) => new TalentViewMediator(new TalentView(warrior)))]);
