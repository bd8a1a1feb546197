import { joinIMusicShell } from '../apps/imusic/native-tabs';
import { joinTunixShell } from '../apps/tunix/native-dock';
import { onMemoryPressure } from '../boot/page-life/native-moments';
import { onNativeResponse } from '../platform/music-catalogue/catalogue';
import { onCoverResponse } from '../platform/music-catalogue/covers';
import { stopSnowfall } from '../shell/look/holidays';
import { joinNativeTabBar } from '../shell/nav/native-tab-bar';

/** Runs when the phone is short of memory and may close the game soon. */
onMemoryPressure.set([['no snow falls', stopSnowfall]]);

/** The native shells call these with their answers. */
Object.assign(globalThis, { CVTAutoMusic: { onNativeResponse, onCoverResponse } });
joinNativeTabBar();
joinIMusicShell();
joinTunixShell();
