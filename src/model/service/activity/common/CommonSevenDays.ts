import { CommonMilestones } from './CommonMilestones';

/** The seven days of logging in, and the questionnaire. Its codes begin at 46301. */
export abstract class CommonSevenDays extends CommonMilestones {
  checkSevenDayLogin(): void {}

  checkSevenDayLoginTip(): void {}

  resetSevenDayLogin(): void {}

  stopSevenDayLogin(): void {}

  checkQuestionnaireTip(): void {}

  resetQuestionnaire(): void {}
}
