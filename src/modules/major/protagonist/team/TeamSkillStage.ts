import { ShowcaseFigure } from '@/component/growth/ShowcaseFigure';
import { Image, View } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import type { TeamSkill } from '@/model/meta/warrior/TeamSkill';

/** Where one, two or three figures stand beside the middle. The first, who is the protagonist, is nearest. */
const OFFSET_X = [[0], [-110, 140], [0, -180, 190]];
const BEHIND = { y: 26, scale: 0.92 };
const TITLE = { y: 126, aboveFeet: 770, scale: 0.8 };
/** The figures are as large as drawn on a stage that leaves so much room below the title. */
const FULL_ROOM = 760;
const LARGEST = 0.82;

/** The page that slides: a team skill's name over the figures of one of its groups. */
export class TeamSkillStage extends View {
  private readonly figures = [0, 1, 2].map(() => this.addChildAt(new ShowcaseFigure(), 0));
  private readonly titleImg = this.addChild(Object.assign(new Image(), { anchorX: 0.5, anchorY: 0.5 }));
  private count = 0;

  /** `setData` hears which skill the slide has brought. */
  constructor(readonly setData: (skill: TeamSkill) => void) {
    super();
  }

  show({ skillId }: TeamSkill, warriorList: readonly number[]): void {
    const warriors = warriorList.map((id) => GameData.warriorData.getWarrior(id)!);
    warriors.sort((a, b) => Number(b.isMajor()) - Number(a.isMajor()));
    this.titleImg.skin = AssetsUtil.getTeamSkillTitleUrl(skillId);
    this.count = Math.min(warriors.length, this.figures.length);
    this.figures.forEach((figure, i) => {
      figure.bonesView.offsetType = `teamSkill_${skillId}`;
      figure.show(warriors[i] ? { assets: warriors[i].getInitFormTemplate().actualAssets } : null);
    });
    this.arrange();
  }

  arrange(): void {
    const { width, height } = this;
    const scale = Math.min(LARGEST, (height - TITLE.y - 74) / FULL_ROOM);
    this.titleImg.scale(TITLE.scale).pos(width / 2, Math.max(TITLE.y, height - TITLE.aboveFeet));
    OFFSET_X[this.count - 1]?.forEach((x, i) => {
      this.figures[i].scale(scale * (i ? BEHIND.scale : 1)).pos(width / 2 + 24 + x, height - 24 - (i ? BEHIND.y : 0));
    });
  }
}
