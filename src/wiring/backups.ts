import { onBackupChosen, onCareerRestored } from '../boot/backup/progress';
import { auditLauncherCores } from '../boot/launcher/audit';
import { showLauncher } from '../boot/launcher/launcher';
import { closeLauncherSheet } from '../boot/launcher/sheets';

/** Close the sheet only now. Earlier, it could take the file chooser with it. */
onBackupChosen.set([['the save tools close', closeLauncherSheet]]);

onCareerRestored.set([
  ['its card is drawn from what is stored', auditLauncherCores],
  ['the player sees it among the others', showLauncher],
]);
