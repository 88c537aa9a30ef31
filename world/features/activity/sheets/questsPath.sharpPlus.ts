import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'questsPath'>>([{ path: 'sharpPlus', name: '鋒芒畢露', feature: 5013 }]);
