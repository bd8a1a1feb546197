import { onMemoryPressure } from '../boot/page-life/native-moments';
import { listenToShells } from '../platform/music-catalogue/native-replies';
import { stopSnowfall } from '../shell/look/holidays';
import { joinNativeTabBar } from '../shell/nav/native-tab-bar';

/** The phone may end the game next. */
onMemoryPressure.set([['no snow falls', stopSnowfall]]);

listenToShells();
joinNativeTabBar();
