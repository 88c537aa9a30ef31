import { skinGrid, skins, skinUrl } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, ink, onDark } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { drawLoaded, drawPicture, type Graphics, loader, measureTextWidth, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { FightFormation } from '@/model/meta/fight/FightFormation';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameResource } from '@/utils/GameResource';
import { fitName } from '../list/lines';

const HEAD = { x: 4, y: 4, width: 124, height: 112 };
const PORTRAIT = 84;
const BAR = { x: 132, y: 58, width: 200, height: 16 };
/** Up to the middle, where the other side's begins. */
const NAME_ROOM = 216;
const FIRST = 'ui/fight/before/first.png';

/** Both sides of a fight above the field: the player on the right, the other one on the left. */
export class FightTitleView extends Sprite {
  readonly attHpView = new Sprite();
  readonly defHpView = new Sprite();
  readonly fightInfoView = new Sprite();
  readonly attHeadView = new Sprite();
  readonly defHeadView = new Sprite();
  readonly firstView: Sprite | null = null;
  /** The teams that show, when a side has several. */
  private sides: [attacker: FightFormation, defender: FightFormation] | null = null;

  constructor(
    readonly record: FightRecord | null,
    private readonly showFc = false,
    showFirst = false,
  ) {
    super();
    if (!record) return;
    this.addChildren(this.attHpView, this.defHpView, this.fightInfoView, this.attHeadView, this.defHeadView);
    if (showFirst) this.firstView = this.addChild(new Sprite());
    this.drawTitle();
    this.initWave();
  }

  /** Shows one team of each side. */
  setSides(attacker: FightFormation, defender: FightFormation): void {
    this.sides = [attacker, defender];
    this.drawTitle();
  }

  drawTitle(): void {
    const { record, fightInfoView } = this;
    if (!record) return;
    const [attacker, defender] = this.sides ?? [record.attacker, record.defender];
    fightInfoView.graphics.clear();
    this.drawSide(attacker, this.attHeadView, true);
    this.drawSide(defender, this.defHeadView, false);
    this.drawLife();
  }

  /** The bars alone: a side keeps its face and name when its leader falls. */
  drawLife(): void {
    if (!this.record) return;
    const [attacker, defender] = this.sides ?? [this.record.attacker, this.record.defender];
    drawBar(this.attHpView.graphics, attacker, true);
    drawBar(this.defHpView.graphics, defender, false);
  }

  /** Marks the side that moves first. */
  initWave(): void {
    const { firstView, record } = this;
    if (!firstView || !record) return;
    const { graphics } = firstView;
    graphics.clear();
    const { firstFormationId } = record.course;
    if (!firstFormationId) return;
    const middle = HEAD.x + HEAD.width / 2;
    const x = firstFormationId === record.attacker.id ? ClientConfig.width - middle : middle;
    drawLoaded(graphics, [FIRST], () => {
      const { sourceWidth, sourceHeight } = loader.findTexture(FIRST)!;
      graphics.drawTexture(FIRST, x - sourceWidth / 2, HEAD.y + HEAD.height - sourceHeight / 2);
    });
  }

  private drawSide(side: FightFormation, head: Sprite, isRight: boolean): void {
    const middle = mirror(HEAD.x + HEAD.width / 2, 0, isRight);
    const centre = HEAD.y + HEAD.height / 2;
    const leader = side.leader ?? side.getMajorWarrior() ?? side.warriorList[0];
    const { width, height } = skins.headFrame;
    const scale = PORTRAIT / 80;
    head.graphics.clear();
    const face = side.bodyAssets || leader?.bodyAssets;
    if (face) {
      const corner = [middle - PORTRAIT / 2, centre - PORTRAIT / 2] as const;
      drawPicture(head.graphics, AssetsUtil.getRoleHeadUrl(face), ...corner, PORTRAIT, PORTRAIT);
    }
    const [top, , , left] = skins.headFrame.bleed;
    const frame = [middle - PORTRAIT / 2 - left * scale, centre - PORTRAIT / 2 - top * scale] as const;
    drawPicture(head.graphics, skinUrl('headFrame'), ...frame, width * scale, height * scale);

    const { graphics } = this.fightInfoView;
    const edge = mirror(BAR.x, 0, isRight);
    const style = { stroke: ink[900], align: isRight ? 'right' : 'left', valign: 'middle' } as const;
    const { attackerTeam, defenderTeam } = this.record!;
    // Where several servers meet, each side says where it comes from.
    const sid = defenderTeam?.sid ? (isRight ? attackerTeam : defenderTeam)?.sid : 0;
    const name = side.name || leader?.name || '';
    const { text, size } = fitName(sid ? `s${sid}.${name}` : name, NAME_ROOM, 26);
    graphics.fillText(text, edge, BAR.y - 20, {
      ...style,
      font: 'title',
      size,
      color: onDark.text,
    });
    if (!this.showFc) return;
    // Only who places his teams has a side: a fight can be watched, too.
    const whose = this.sides ? (isRight ? '我方' : '敵方') : '';
    const power = `${whose}戰力 ${GameResource.getLongNumber(side.fc)}`;
    // The ground may have a sign with words of its own there.
    const room = measureTextWidth(power, 20) + 20;
    TextureUtil.drawSkin(graphics, 'veil', mirror(BAR.x - 10, room, isRight), BAR.y + 21, room, 30);
    graphics.fillText(power, edge, BAR.y + 36, { ...style, font: 'body', size: 20, color: gold[100] });
  }
}

const mirror = (x: number, width: number, isRight: boolean) => (isRight ? ClientConfig.width - x - width : x);

function drawBar(graphics: Graphics, { hp, totalHp }: FightFormation, isRight: boolean) {
  const x = mirror(BAR.x, BAR.width, isRight);
  const fill = (BAR.width - 6) * (totalHp ? Math.min(1, hp / totalHp) : 0);
  graphics.clear();
  drawPicture(graphics, skinUrl('barBgSmall'), x, BAR.y, BAR.width, BAR.height, { grid: skinGrid('barBgSmall') });
  if (fill <= 8) return;
  const skin = isRight ? 'barFillSmallGreen' : 'barFillSmallRed';
  const from = isRight ? x + BAR.width - 3 - fill : x + 3;
  drawPicture(graphics, skinUrl(skin), from, BAR.y + 3, fill, BAR.height - 6, { grid: skinGrid(skin) });
}
