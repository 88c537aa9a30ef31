import { AttrRows, Rays, ResultPopup } from '@/component';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { Image, Label, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import type { ResonateState } from '@/model/meta/warrior/ResonateState';
import { risenLines } from '../risenLines';

const ATTRIBUTES = ['hp', 'att', 'phyDef', 'magDef', 'agi', 'absDmg'] as const;
const BALL = 182;

/** A new level of the resonance: what it adds to all heroes, and the ball that it unlocks. */
export class ResonateUpgradeView extends ResultPopup {
  constructor(private readonly level: number) {
    super({ frame: 'card', title: '共鳴升級' });
  }

  override createChildren(): void {
    super.createChildren();
    const { level } = this;
    const [before, now] = [level - 1, level].map((one) => GameConfig.getResonateLevelTemplate(one));
    const rows = new AttrRows({ width: 520 });
    rows.setData([
      { name: '等級', value: `${level - 1}級`, next: `${level}級` },
      ...risenLines(ATTRIBUTES, before, now),
    ]);
    const unlocked = GameData.resonateData.resonateList.find(({ openLevel }) => openLevel === level);
    this.stack(...(unlocked ? announce(unlocked) : []), rows);
  }
}

function announce({ type, elementName }: ResonateState): Sprite[] {
  const ball = new Sprite().size(BALL, BALL - 20);
  ball.addChild(new Rays(300)).pos(BALL / 2, BALL / 2);
  ball.addChild(new Image(AssetsUtil.getResonateUrl(`resonate_type_${type}.png`)));
  return [
    ball,
    Object.assign(new Label(`解鎖${elementName}系子陣`), { font: 'title', fontSize: 30, color: onPaper.warn }),
  ];
}
