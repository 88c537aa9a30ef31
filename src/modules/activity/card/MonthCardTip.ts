/*
 * Writes the tooltip that compares the month card's levels, and announces each display with a
 * notification that carries no data. The month card page's mediator listens for it and logs the
 * look.
 */
import { TextTooltip } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';

declare module '@/core/mvc' {
  interface Notifications {
    MONTH_CARD_INFO_TIP_SHOW: undefined;
  }
}

/** What each level of the month card pays a day. */
export class MonthCardTip extends TextTooltip {
  constructor() {
    super();
    this.on('display', null, () => Facade.notify('MONTH_CARD_INFO_TIP_SHOW'));
  }

  /** For a card of that level. */
  static textFor(own: number): string {
    // Level 0 stands for no card and gets no line.
    const levels = GameConfig.getSheetList('monthCard', 'level').filter(({ level }) => level > 0);
    const lines = levels.map(({ level, awards }) => {
      const goods = awards.map((award) => `${award.getTemplate().name}×${award.num}`).join('、');
      // With own = 2 the line of level 2 is coloured; with own = 0 no line is.
      return level === own ? `<#g>${level}級：${goods}<#n>` : `${level}級：${goods}`;
    });
    return ['<#y>月卡每日獎勵<#n>', ...lines].join('<br>');
  }
}
