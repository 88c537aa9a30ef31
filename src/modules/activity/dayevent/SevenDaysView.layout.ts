import { activityScreen } from '@/component/layout';
import { dayParts } from './parts';

export default activityScreen({ height: 720 }, dayParts);
