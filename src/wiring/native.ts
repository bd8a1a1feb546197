import { onMemoryPressure } from '../boot/page-life/native-moments';
import { stopSnowfall } from '../shell/look/holidays';

/** The phone may end the game next. */
onMemoryPressure.set([['no snow falls', stopSnowfall]]);
