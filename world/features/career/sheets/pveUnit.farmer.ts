import { type RowOf, sheet } from '../../../game/sheet';
import { DOG } from '../art/farmFigures';

const [METAL, EARTH] = [1, 5];

export default sheet<RowOf<'pveUnit'>>([
  { id: 31, name: '看門犬', assets: DOG.black, elementType: METAL },
  { id: 32, name: '護院犬', assets: DOG.yellow, elementType: EARTH },
]);
