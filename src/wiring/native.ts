import { joinIMusicShell } from '../apps/imusic/native-tabs';
import { joinTunixShell } from '../apps/tunix/native-dock';
import { onMemoryPressure } from '../boot/page-life/native-moments';
import { listenToShells } from '../platform/music-catalogue/native-replies';
import { stopSnowfall } from '../shell/look/holidays';
import { joinNativeTabBar } from '../shell/nav/native-tab-bar';

/** Runs when the phone is short of memory and may close the game soon. */
onMemoryPressure.set([['no snow falls', stopSnowfall]]);

listenToShells();
joinNativeTabBar();
joinIMusicShell();
joinTunixShell();
