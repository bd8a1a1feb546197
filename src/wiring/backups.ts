import { onBackupChosen, onCareerRestored } from '../boot/backup/moments';
import { showLauncher } from '../boot/launcher/launcher';
import { closeLauncherSheet } from '../boot/launcher/sheets';

/** Not before: closing the sheet inside the tap can take the file chooser away with it. */
onBackupChosen.set([['the save tools close', closeLauncherSheet]]);

onCareerRestored.set([['its card is shown', showLauncher]]);
