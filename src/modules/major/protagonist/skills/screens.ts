import { page, popup, registerScreens } from '@/view';
import { MajorSkillInfoCmd, MajorSkillInfoEquipCmd, MajorSkillLearnCmd, MajorSkillReplaceCmd } from '../../commands';
import { MajorSkillInfoEquipView } from './MajorSkillInfoEquipView';
import { MajorSkillInfoEquipViewMediator } from './MajorSkillInfoEquipViewMediator';
import { MajorSkillInfoView } from './MajorSkillInfoView';
import { MajorSkillInfoViewMediator } from './MajorSkillInfoViewMediator';
import { MajorSkillLearnView } from './MajorSkillLearnView';
import { MajorSkillLearnViewMediator } from './MajorSkillLearnViewMediator';
import { MajorSkillReplaceView } from './MajorSkillReplaceView';
import { MajorSkillReplaceViewMediator } from './MajorSkillReplaceViewMediator';
import { MajorSkillView } from './MajorSkillView';
import { MajorSkillViewMediator } from './MajorSkillViewMediator';

registerScreens([
  page(100302, () => new MajorSkillViewMediator(new MajorSkillView())),
  popup(MajorSkillInfoCmd, MajorSkillInfoViewMediator, (skill) => new MajorSkillInfoView(skill)),
  popup(MajorSkillInfoEquipCmd, MajorSkillInfoEquipViewMediator, (skill) => new MajorSkillInfoEquipView(skill)),
  popup(MajorSkillLearnCmd, MajorSkillLearnViewMediator, (skill) => new MajorSkillLearnView(skill)),
  popup(
    MajorSkillReplaceCmd,
    MajorSkillReplaceViewMediator,
    ({ type, pos, skill }) => new MajorSkillReplaceView(type, pos, skill),
  ),
]);
