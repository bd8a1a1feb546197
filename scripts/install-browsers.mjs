import { findApt } from './apt.mjs';
import { missingPackages } from './other-browsers.mjs';

/** Installs the other browsers on Debian. Fails without them, so that nothing lands that was never played there. */
const isDone = () => missingPackages().length === 0;
// Connections break, so there is a second attempt.
if (!isDone() && !install() && !install()) process.exit(1);

function install() {
  const names = missingPackages();
  console.log(`Installing ${names.join(', ')} …`);
  const apt = findApt({ withSudo: true });
  const answers = apt ? [apt.refresh(), apt.install(...names)] : [];
  if (isDone()) return true;
  console.error('They could not be installed.', ...answers.map(({ stdout, stderr }) => stdout + stderr));
  return false;
}
