import { activityPage } from '@/component/layout';
import { dayParts } from './parts';

export default activityPage({ height: 720 }, dayParts);
