import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'constant'>>([
  { id: 3803, value: '10' }, // level from which partners are cultivated
  { id: 4301, value: '30' }, // level below which a reset is free
  { id: 4302, value: '5_9' }, // numbers of orange heroes between which a recruit tells of resetting
  { id: 7420, value: '10100151_1000' }, // opens the resonance troughs
  { id: 7421, value: '10100151_300' }, // ends the wait of a trough
]);
