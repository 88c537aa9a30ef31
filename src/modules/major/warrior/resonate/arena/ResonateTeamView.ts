import { dressTitle } from '@/component';
import type { Named } from '@/component/layout';
import type { WarriorSource } from '@/component/warrior/shownWarrior';
import { GameConfig } from '@/conf/GameConfig';
import type { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import { ResonateArenaTeamListView } from './ResonateArenaTeamListView';
import type layout from './ResonateTeamView.layout';

const GUIDE_CHALLENGE = 22006;
const LINE = 110;

export interface ResonateTeamView extends Named<typeof layout> {}

/** Both teams that guard a point, and the player's own against them. */
export class ResonateTeamView extends AbstractPopup implements GuideClient {
  constructor(readonly templateId: number) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { id, level, name, teams } = GameConfig.getResonatePointTemplate(this.templateId)!;
    const { resonateArenaData } = GameData;
    dressTitle(this, `第${level}關 ${name}`);
    fill(
      this.defView,
      teams.map((forms) => forms.map((form) => GameConfig.getWarriorFormTemplate(form))),
    );
    const isPassed = resonateArenaData.isPassed(id);
    const isNext = !isPassed && id === resonateArenaData.getNextPointTemplate().id;
    this.btnChallenge.disabled = !isNext;
    if (!isNext) this.btnChallenge.label = isPassed ? '已通關' : '未解鎖';
  }

  /** The player's teams have come. */
  drawTeams(): void {
    const { formationList = [] } = GameData.resonateArenaData.fightTeam ?? {};
    fill(
      this.attView,
      formationList.map(({ warriorList }) => warriorList),
    );
  }

  getGuideList(): number[] {
    return [GUIDE_CHALLENGE];
  }

  getGuideTarget(id: number): Sprite | null {
    return id === GUIDE_CHALLENGE && this.visible && !this.btnChallenge.disabled ? this.btnChallenge : null;
  }

  getGuideRect(): null {
    return null;
  }
}

function fill(box: Sprite, teams: readonly (readonly WarriorSource[])[]): void {
  for (const line of [...box.children]) line.destroy();
  for (const [i, warriors] of teams.entries()) {
    box.addChild(new ResonateArenaTeamListView(i + 1, warriors)).pos(0, i * LINE);
  }
}
