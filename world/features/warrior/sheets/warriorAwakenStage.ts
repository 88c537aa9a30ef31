import { type RowOf, sheet } from '../../../game/sheet';
import { forms, fragmentOf } from '../heroes';

const AWAKENING = 34000021;

/** The three stages of awakening, for forms that can. */
export default sheet<RowOf<'warriorAwakenStage'>>(
  forms
    .filter(({ color }) => color > 4)
    .flatMap((form) =>
      [1, 2, 3].map((stage) => ({
        formId: form.id,
        stage,
        attrPer: 0.1 * stage,
        shenAdd: stage === 3 ? 10 : 0,
        consumeList: [
          { id: AWAKENING, num: 50 * stage },
          { id: fragmentOf(form), num: 20 * stage },
        ],
      })),
    ),
  { formId: 'warriorForm', consumeList: 'item' },
  ['formId', 'stage'],
);
