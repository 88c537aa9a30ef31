import { writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { RacePet } from '@/model/meta/festival/race/RacePet';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopup } from '@/view';
import { PetRaceHeadView } from './PetRaceHeadView';
import { PetRaceSkillItemView } from './PetRaceSkillItemView';
import type layout from './PetRaceUseBuffView.layout';

const STEP = 202;

export interface PetRaceUseBuffView extends Named<typeof layout> {}

/** On which of the pets a skill is cast. */
export class PetRaceUseBuffView extends AbstractPopup {
  /** 0: none is chosen. */
  selectPetId = 0;

  constructor(readonly useBuffId: number) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { buffTemplateMap, racePetMap, racePetList } = GameData.petRaceData;
    const buff = buffTemplateMap[this.useBuffId];
    const skill = this.skillBox.addChild(new PetRaceSkillItemView());
    skill.showName = false;
    skill.dataSource = buff;
    this.nameLabel.text = buff?.name ?? '';
    writeIn(this.descBox, buff?.desc, { size: 24, wraps: true });
    for (const pet of racePetList) pet.removeFlag(RacePet.TARGET);
    for (const [i, { id }] of GameData.petRaceData.getRacePetTemplateList().entries()) {
      const head = this.petBox.addChild(new PetRaceHeadView(racePetMap[id], RacePet.TARGET)).pos(i * STEP, 0);
      head.writeName(onPaper.text);
    }
  }
}
