import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'questsType'>>([{ id: 'petRaceBet', name: '競猜', path: 'petRace', canPath: true }]);
