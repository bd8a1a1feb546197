import { showToast } from '../../../core/page';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { choose, type LabelPermission, laLabel } from './choices';
import type { LabelChoice } from './labels';

/**
 * A label agrees if the request reaches this score, which depends on how well it knows, trusts and needs the artist.
 */
const ENOUGH = 48;

/**
 * Asks a label whether it will release the album. The player can ask again, but gets the same answer until something
 * has changed.
 */
export function laRequestPermission(labelId: LabelChoice['id']): boolean {
  choose({ labelId });
  const label = laLabel();
  if (!label) return false;
  if (label.id === 'own') {
    choose({ permission: { ok: true, why: 'It is your imprint. You do not ask.' } });
    return true;
  }
  const permission = answerOf(label);
  choose(permission.ok ? { permission } : { permission, labelId: null });
  if (permission.ok) showToast('Greenlit', permission.why, 'success');
  else showToast('Turned down', permission.why, 'error');
  return permission.ok;
}

function answerOf({ name }: LabelChoice): LabelPermission {
  const { relationship = 50, trust = 50 } = state.label;
  const pull = Math.min(30, Math.log10(state.fans + 10) * 4);
  if (relationship * 0.45 + trust * 0.35 + pull >= ENOUGH) {
    return { ok: true, why: sentence`${name} greenlit it. A&R will open the studio to the roster.` };
  }
  const reason =
    relationship < 40
      ? 'The relationship is not there yet.'
      : trust < 40
        ? 'They do not trust you with a roster project yet.'
        : 'They do not think you are big enough to carry the label’s name.';
  return { ok: false, why: sentence`${name} said no. ${reason}` };
}
