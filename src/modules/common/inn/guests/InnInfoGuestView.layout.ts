import { cardPage } from '../layoutParts';

export default cardPage({ repeatX: 3, spaceX: 10, margin: '4,1,8,1' });
