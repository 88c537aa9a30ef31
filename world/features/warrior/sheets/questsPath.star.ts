import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'questsPath'>>([{ path: 'warriorStar', name: '夥伴升星', feature: 1004, guide: 1013001 }]);
