import { node, tabParts } from '@/component/layout';
import { painting } from './layoutParts';

export default node('View', { width: 720 }, [painting(), ...tabParts()]);
