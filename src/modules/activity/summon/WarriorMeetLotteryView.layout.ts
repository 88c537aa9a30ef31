import { wishPage } from './wishPage';

export default wishPage('邂逅召喚', '（只能選擇已擁有的絕品夥伴）');
