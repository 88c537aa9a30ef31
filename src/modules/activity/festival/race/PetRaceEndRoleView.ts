import { RoleView } from '@/component';
import { skinGrid, skinUrl } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, onDark } from '@/component/layout/tokens';
import { drawPicture, drawRichText, Sprite } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import type { PetResult } from '@/model/meta/festival/race/RaceGuessLog';
import { GameData } from '@/model/meta/GameData';
import { RoleData } from '@/model/meta/look/RoleData';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';

const WIDTH = 210;
const FEET = 262;
const STAGE = { width: 200, height: 112 };
const centered = { align: 'center', valign: 'middle' } as const;

/** A pet on the podium, with its place and its time. */
export class PetRaceEndRoleView extends Sprite {
  constructor({ templateId, rank, useTime }: PetResult, isGuess: boolean) {
    super();
    this.size(WIDTH, 380);
    const { graphics } = this;
    const { name = '', assets = 0 } = GameData.petRaceData.racePetTemplateMap[templateId] ?? {};
    const middle = WIDTH / 2;
    TextureUtil.drawSkin(graphics, 'cellTag', 22, 4, WIDTH - 32, 44);
    TextureUtil.drawSkin(graphics, (['medal1', 'medal2', 'medal3'] as const)[rank - 1] ?? 'medal3', 0, -4, 58, 58);
    graphics.fillText(name, middle + 12, 26, { ...centered, font: 'title', size: 26, color: onDark.warn });
    const time = GameResource.fill('成績：<#g>{0}<#n>', DateUtil.formatTime(useTime, '{mm}分{ss}秒'));
    drawPicture(graphics, skinUrl('cellTag'), 8, 54, WIDTH - 16, 32, { grid: skinGrid('cellTag') });
    const style = { ...centered, font: 'body', size: 20, color: onDark.text };
    drawRichText(graphics, TextUtil.parse(time), middle, 70, style);
    drawPicture(
      graphics,
      'ui/petrace/pet_race_end_stage.png',
      (WIDTH - STAGE.width) / 2,
      FEET - 34,
      STAGE.width,
      STAGE.height,
    );

    const figure = this.addChild(new RoleView());
    const look = { bodyAssets: assets, dir: 4, action: 'prepare', scale: 1.15 };
    figure.hasShadow = figure.showName = false;
    figure.setData(Object.assign(new RoleData(), look), true);
    figure.pos(middle, FEET);
    if (!isGuess) return;
    const mark = this.addChild(new Sprite()).pos(middle, FEET + 48).graphics;
    TextureUtil.drawSkin(mark, 'plate', -52, -19, 104, 38);
    mark.fillText('已競猜', 0, 0, { ...centered, font: 'title', size: 22, color: gold[100] });
  }
}
