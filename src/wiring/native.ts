import { onMemoryPressure } from '../boot/page-life/native-moments';
import { stopSnowfall } from '../shell/look/holidays';

/** The phone may end the game next. */
onMemoryPressure.set([['no snow falls', stopSnowfall]]);

import { notBuilt } from '../core/not-built';
import { listenToShells } from '../platform/music-catalogue/native-replies';

/** The phone may end the game next. */
onMemoryPressure.set([['no snow falls', notBuilt('stopSnowfall')]]);

listenToShells();
