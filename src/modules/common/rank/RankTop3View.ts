import { CommonHeadView, FcView, WarriorRoleRankView } from '@/component';
import { onDark } from '@/component/layout/tokens';
import { Dispatcher, drawPicture, measureTextWidth, Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { PlayerRank } from '@/model/meta/rank/PlayerRank';
import { GameResource } from '@/utils/GameResource';
import { TextUtil } from '@/utils/TextUtil';
import { isByPower } from './rankRules';

const WIDTH = 180;
const HEIGHT = 98;
const BASE_TOP = 20;
const BASE_HEIGHT = 72;
/** Where the figure stands, and how far below its own top its feet are. */
const FEET = 40;
const FIGURE_HEIGHT = 198;
const TEXT_TOP = 94;
const TEXT_HEIGHT = 34;
const TEXT_SIZE = 22;
const POWER_TOP = 95;
const POWER_SCALE = 0.85;
const MINE = 40;
/** Longer ones would reach into the next stand. */
const LONGEST_NAME = 6;
const NOBODY = '虛位以待';

/** One of the three best, on his stand. */
export class RankTop3View extends Sprite {
  private readonly figure = this.addChild(new WarriorRoleRankView());
  private readonly score = this.addChild(new Sprite());
  private power: FcView | null = null;
  private profileId = 0;

  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
    this.figure.pos(0, FEET - FIGURE_HEIGHT);
    this.figure.visible = false;
    this.figure.on('click', this, this.onTap);
  }

  setData(entry: PlayerRank | null | undefined): void {
    this.graphics.clear();
    this.score.graphics.clear();
    this.figure.visible = !!entry;
    this.profileId = entry?.profileId ?? 0;
    const isHeld = !!entry && entry.profileId > 0;
    this.drawPower(isHeld && isByPower(entry.type) ? entry.score : null);
    if (!entry) return;
    drawPicture(this.graphics, 'ui/other/rank_base.png', 0, BASE_TOP, WIDTH, BASE_HEIGHT);
    const name = isHeld ? TextUtil.escape(GameResource.getShortStr(entry.name, LONGEST_NAME)) : NOBODY;
    this.figure.setData(isHeld ? entry.getRoleData() : null, entry.rank, `第${entry.rank}名 &nbsp;${name}`);
    if (!isHeld) return;
    if (!isByPower(entry.type)) this.drawContent(entry.getContent());
    if (entry.profileId === GameData.profile.id) {
      drawPicture(this.score.graphics, 'ui/other/mine.png', (WIDTH - MINE) / 2, 54 - MINE, MINE, MINE);
    }
  }

  private onTap(): void {
    if (this.profileId > 0) Dispatcher.dispatch(this, CommonHeadView.OPEN_PROFILE_PREVIEW, this.profileId);
  }

  private drawContent(text: string): void {
    if (!text) return;
    const { graphics } = this.score;
    const width = measureTextWidth(text, TEXT_SIZE, 'body') + 20;
    drawPicture(graphics, 'ui/custom/txt_bg.png', (WIDTH - width) / 2, TEXT_TOP, width, TEXT_HEIGHT);
    graphics.fillText(text, WIDTH / 2, TEXT_TOP + TEXT_HEIGHT / 2, {
      font: 'body',
      size: TEXT_SIZE,
      color: onDark.text,
      align: 'center',
      valign: 'middle',
    });
  }

  private drawPower(score: number | null): void {
    if (score === null) {
      this.power?.destroy();
      this.power = null;
      return;
    }
    if (!this.power) {
      this.power = this.addChild(new FcView('center'));
      this.power.pos(WIDTH / 2, POWER_TOP).scale(POWER_SCALE, POWER_SCALE);
    }
    this.power.setValue(score);
  }
}
