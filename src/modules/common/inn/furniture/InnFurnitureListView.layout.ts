import { cardPage } from '../layoutParts';

export default cardPage({ repeatX: 2, spaceX: 12, margin: '4,0,8,0' });
