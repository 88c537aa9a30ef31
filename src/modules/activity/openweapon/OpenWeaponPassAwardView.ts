import { fillParent, ListProxy, type PassAwards, type PassLevel, PassLevelRow, PassTrack } from '@/component';
import type { OpenWeaponPassLevelTemplate } from '@/conf/activity/activity';
import { GameConfig } from '@/conf/GameConfig';
import { View } from '@/engine';
import type { OpenWeaponData } from '@/model/meta/activity/OpenWeaponData';
import { GameData } from '@/model/meta/GameData';

const HIGH_PASS = 5201;

const isMilestone = ({ level }: OpenWeaponPassLevelTemplate) => level % 10 === 0;

/** A level of the pass. A tap raises "E_RECEIVE" with its number. */
class OpenWeaponPassAwardViewItem extends PassLevelRow<OpenWeaponPassLevelTemplate> {
  protected describe(template: OpenWeaponPassLevelTemplate): PassLevel {
    const { openWeaponData: hunt } = GameData;
    const { level, baseAward, highAward } = template;
    const reached = level <= hunt.openWeaponPassLevel;
    const stateIn = (received: number[]): PassAwards['state'] =>
      received.includes(level) ? 'received' : reached ? 'due' : 'waiting';
    return {
      level: level > hunt.maxLevel ? `${hunt.maxLevel}+` : level,
      reached,
      bought: hunt.buyHighOpenWeaponPass,
      milestone: isMilestone(template),
      free: { awards: baseAward, state: stateIn(hunt.openWeaponPassBaseReceives) },
      paid: { awards: highAward, state: stateIn(hunt.openWeaponPassHighReceives) },
    };
  }

  protected override alsoFollows() {
    return [GameData.openWeaponData];
  }

  protected override payloadOf({ level }: OpenWeaponPassLevelTemplate): number {
    return level;
  }
}

/** Both tracks of the pass, level by level. */
export class OpenWeaponPassAwardView extends View {
  private readonly track = new PassTrack(OpenWeaponPassAwardViewItem, { free: '基礎' });
  readonly buyHighBtn = this.track.buyHighBtn;
  /** The row that the list has last gone to. */
  private next = -1;

  override createChildren(): void {
    super.createChildren();
    fillParent(this);
    this.addChild(this.track);
    new ListProxy(this.track.awardList);
  }

  /** Shows the first level with something to take, or else the one that is reached. */
  setData(hunt: OpenWeaponData): void {
    const { track } = this;
    const levels = hunt.levelList;
    const money = GameConfig.getShopItemTemplate(HIGH_PASS)?.getPayItemTemplate()?.money ?? 0;
    track.setPrice({ money }, hunt.buyHighOpenWeaponPass);
    track.setLevels(levels, hunt.levelsLeft ? isMilestone : null);
    const due = levels.findIndex((level) => hunt.isDue(level));
    const next = due < 0 ? Math.max(0, hunt.openWeaponPassLevel - 1) : due;
    if (next !== this.next) track.scrollTo(next);
    this.next = next;
  }
}
