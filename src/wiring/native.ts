import { onMemoryPressure } from '../boot/page-life/native-moments';
import { notBuilt } from '../core/not-built';

/** The phone may end the game next. */
onMemoryPressure.set([['no snow falls', notBuilt('stopSnowfall')]]);
