import { pageFrame } from './pageFrame';

export default pageFrame('用戶協議');
