import { drawPicture, Sprite } from '@/engine';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameResource } from '@/utils/GameResource';
import { ink, onDark } from '../layout/tokens';
import { FcView } from '../warrior/FcView';

const [OURS, THEIRS] = ['#46C5FF', '#FF4A4A'];
const GROUND = { url: 'ui/fight/before/fight_title.png', width: 720, height: 96 };
/** From the middle of the bar to that of each name. */
const NAME_OFFSET = 218;
const NAME_Y = 22;
const FC = { y: 50, scale: 0.8 };

/** Over the fight against a boss who has a bar of his own: who fights, the enemy on the left. */
export class WarriorUpBossFightTitleView extends Sprite {
  private readonly bgSprite = this.addChild(new Sprite());
  readonly leftFc = this.addFc(-NAME_OFFSET);
  readonly rightFc = this.addFc(NAME_OFFSET);
  private record: FightRecord | null = null;

  constructor() {
    super();
    this.size(GROUND.width, GROUND.height);
    drawPicture(this.graphics, GROUND.url, 0, 0, GROUND.width, GROUND.height);
    this.draw();
  }

  setData(record: FightRecord | null): void {
    this.record = record;
    this.draw();
  }

  draw(): void {
    const { record, leftFc, rightFc } = this;
    const { graphics } = this.bgSprite;
    graphics.clear();
    leftFc.visible = rightFc.visible = !!record;
    if (!record) return;
    const style = { font: 'title', size: 20, stroke: ink[900] } as const;
    const nameStyle = { ...style, color: onDark.text, align: 'center' } as const;
    graphics.fillText(
      GameResource.getShortStr(record.defender.name),
      GROUND.width / 2 - NAME_OFFSET,
      NAME_Y,
      nameStyle,
    );
    graphics.fillText(
      GameResource.getShortStr(record.attacker.name),
      GROUND.width / 2 + NAME_OFFSET,
      NAME_Y,
      nameStyle,
    );
    graphics.fillText('敵方', 252, 16, { ...style, color: THEIRS });
    graphics.fillText('我方', 446, 16, { ...style, color: OURS });
    leftFc.setValue(record.defender.fc);
    rightFc.setValue(record.attacker.fc);
  }

  private addFc(offset: number): FcView {
    return this.addChild(new FcView('center'))
      .pos(GROUND.width / 2 + offset, FC.y)
      .scale(FC.scale);
  }
}
