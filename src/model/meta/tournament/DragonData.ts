import { TournamentData } from './TournamentData';

/** The dragon tournament. */
export class DragonData extends TournamentData {
  apply: any = null;
  recruitedList: any[] = [];
  unrecruitedList: any[] = [];
}
