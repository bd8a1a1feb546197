import { onMemoryPressure, onResume } from '../boot/page-life/native-moments';
import { notBuilt } from '../core/not-built';

/** The game comes back to the foreground. */
onResume.set([["the streaming app's bar is there", notBuilt('setSoundifyNavVisible')]]);

/** The phone may end the game next. */
onMemoryPressure.set([['no snow falls', notBuilt('stopSnowfall')]]);
