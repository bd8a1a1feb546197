import { onBackupChosen, onCareerRestored } from '../boot/backup/progress';
import { auditLauncherCores } from '../boot/launcher/audit';
import { showLauncher } from '../boot/launcher/launcher';
import { closeLauncherSheet } from '../boot/launcher/sheets';

/** Not before: closing the sheet inside the tap can take the file chooser away with it. */
onBackupChosen.set([['the save tools close', closeLauncherSheet]]);

onCareerRestored.set([
  ['its card is drawn from what is stored', auditLauncherCores],
  ['the player sees it among the others', showLauncher],
]);
