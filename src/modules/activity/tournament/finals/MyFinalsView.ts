import {
  ButtonTab,
  ButtonTabData,
  ButtonTabDataList,
  type Person,
  PersonRow,
  type RankAward,
  RankAwardRow,
} from '@/component';
import type { Named } from '@/component/layout';
import type { MatchRecords } from '@/model/meta/tournament/FinalsRecords';
import type { FinalsAward, TournamentData } from '@/model/meta/tournament/TournamentData';
import { AbstractPopup } from '@/view';
import { nameOf } from '../nameOf';
import type layout from './MyFinalsView.layout';
import { outcomesOf } from './outcomes';

const TAB = { width: 190, height: 62 };
/** With all awards; with as many matches as there are, a row is so high. */
const [HEIGHT, HEADED, ROW, LEAST_ROWS] = [960, 156, 124, 3];
const [MATCHES, AWARDS] = [1, 2];
const PLACES = ['32強獎勵', '16強獎勵', '8強獎勵', '4強獎勵', '亞軍獎勵', '冠軍獎勵'];

/** A match of the player: "SELECT_RECORD". */
class MyMatchRow extends PersonRow<{ match: MatchRecords; round: string }> {
  protected override readonly events = { accept: 'SELECT_RECORD' };

  protected describe({ match, round }: { match: MatchRecords; round: string }): Person {
    const { type, score, isDecided, right } = match;
    const [own, other] = score;
    const [won, lost] = outcomesOf(type);
    const verdict = !isDecided ? '<#g>進行中<#n>' : own > other ? `<#g>${won}<#n>` : `<#r>${lost}<#n>`;
    return {
      name: `${round}　${score.join(' : ')}`,
      line: [`${verdict}　對手：<#o>{0}<#n>`, nameOf(right)],
      accept: { label: '查看' },
    };
  }

  protected override payloadOf({ match }: { match: MatchRecords }): MatchRecords {
    return match;
  }
}

class PlaceAwardRow extends RankAwardRow<FinalsAward> {
  protected describe({ id, awardItems: awards }: FinalsAward): RankAward {
    return { first: PLACES.length + 1 - id, last: 0, awards, label: PLACES[id - 1] };
  }
}

export interface MyFinalsView extends Named<typeof layout> {}

/** The player's way through the finals, and what the places there bring. */
export class MyFinalsView extends AbstractPopup {
  private readonly tabs = new ButtonTabDataList(
    [new ButtonTabData('決賽戰績', MATCHES), new ButtonTabData('排名獎勵', AWARDS)],
    TAB.width,
    TAB.height,
  );

  constructor(private readonly data: TournamentData) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { tabList, tabs, recordList, awardList, data } = this;
    tabList.itemRender = ButtonTab;
    tabList.array = tabs.itemList;
    recordList.itemRender = MyMatchRow;
    awardList.itemRender = PlaceAwardRow;
    awardList.array = data.finals.awards().toReversed();
    this.draw();
  }

  draw(): void {
    const { myMatches, finals } = this.data;
    this.recordList.array = myMatches.map((match) => ({ match, round: finals.getRoundName(match.type) }));
  }

  select(tab: number): void {
    this.tabs.selectByData(tab);
    this.recordList.visible = tab === MATCHES;
    this.awardList.visible = tab === AWARDS;
    this.nothingView.visible = tab === MATCHES && !this.data.myMatches.length;
    this.height = tab === MATCHES ? HEADED + ROW * Math.max(LEAST_ROWS, this.data.myMatches.length) : HEIGHT;
    this.layout();
  }
}
