import { ItemContext, ItemViewWithTex, StagedResultView, turnForever, WaveTrack } from '@/component';
import type { Named } from '@/component/layout';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onDark } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import type { SwordTrainTemplate } from '@/conf/trial/SwordTrainTemplate';
import { Ease, type Sprite, Tween } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import type { FightResultContext } from '@/modules/fight/commands';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { SwordTrainAwardItem } from './SwordTrainAwardItem';
import type layout from './SwordTrainFightResultView.layout';

const TRACK = { width: 620, step: 150 };
const [WAVE_DELAY, WAVE_MS, ECHO_MS] = [250, 110, 220];
const TURN_MS = 72_000;
const DIGITS = { won: 'ui/number/yellow_134.png', all: 'ui/number/yellow_90.png' };

export interface SwordTrainFightResultView extends Named<typeof layout> {}

/** Counts the waves that were won, one after the other, and what they bring together. */
export class SwordTrainFightResultView extends StagedResultView {
  readonly record: FightRecord;
  readonly stage: SwordTrainTemplate | null;
  readonly winWave: number;

  constructor({ record, result }: FightResultContext) {
    const stage = GameConfig.getSwordTrainTemplate(record.defenderTeam?.teamId ?? 0);
    super(stage?.name ?? '練劍');
    this.record = record;
    this.stage = stage;
    this.winWave = Math.min(result.winWave ?? 0, stage?.pointList.length ?? 0);
  }

  protected play(): void {
    const { record, winWave, infoBox, totalBox, buttonBox } = this;
    const points = this.stage?.pointList ?? [];
    const track = this.trackBox.addChild(
      new WaveTrack(points.length, Math.min(TRACK.step, TRACK.width / points.length)),
    );
    track.x = (this.width - track.placeOf(1) - track.placeOf(points.length)) / 2;
    const cells = points.map((pointId, i) =>
      track
        .addChild(new SwordTrainAwardItem({ pointId, listSize: points.length, index: i + 1 }))
        .pos(track.placeOf(i + 1), 0),
    );
    turnForever(this.discImg, TURN_MS);
    drawNumber(this.wavesView, DIGITS.all, `/${points.length}`, 'left');
    this.upPointNum(0);
    this.drawTotal();

    this.fadeIn(infoBox).meanwhile();
    // A fight that is only watched has nothing to claim.
    buttonBox.visible = false;
    if (record.replay || record.review) this.allowClose({ tap: false });
    else this.fadeIn(buttonBox);
    for (let wave = 1; wave <= winWave; wave++) {
      const fill = () => Tween.to(track, { value: wave }, SpeedUtil.transformTime(WAVE_MS), Ease.sineInOut, reached);
      const reached = () => {
        track.flash();
        cells[wave - 1].drawMask();
        this.upPointNum(wave);
      };
      this.pause(WAVE_DELAY).call(fill).pause(WAVE_MS);
    }
    this.fadeIn(totalBox);
  }

  private upPointNum(won: number): void {
    const { wonView, echoView } = this;
    drawNumber(wonView, DIGITS.won, won, 'center');
    if (!won) return;
    drawNumber(echoView, DIGITS.won, won, 'center');
    echoView.scale(2).alpha = 0.6;
    Tween.to(echoView, { scaleX: 1, scaleY: 1, alpha: 0 }, SpeedUtil.transformTime(ECHO_MS));
  }

  private drawTotal(): void {
    const award = this.stage?.getAward(this.winWave);
    if (!award) return;
    const colors = {
      leftColor: onDark.text,
      enoughColor: onDark.good,
      hasColor: onDark.good,
      colorMap: TextUtil.colorDarkMap,
    };
    const total = new ItemViewWithTex(new ItemContext({ leftDesc: '累計獲得：', fontSize: 30, ...colors }));
    total.dataSource = award;
    this.totalBox.addChild(total).x = (this.width - total.width) / 2;
  }
}

function drawNumber({ graphics }: Sprite, digits: string, value: number | string, align: 'left' | 'center'): void {
  graphics.clear();
  TextureUtil.drawNumWithTexture(graphics, digits, GameResource.NUM_LINKAGE, value, 0, 0, -14, align, 'middle');
}
