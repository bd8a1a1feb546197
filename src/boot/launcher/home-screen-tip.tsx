import { live } from '../../core/live';
import { isInOtherApp, isInSafariTab } from '../../platform/device';
import { persistence } from '../../platform/store/store';
import { deviceMemory } from '../../platform/tab-memory';
import { Icon } from '../../ui/icon';
import { useLive } from '../../ui/use-live';
import css from './launcher.module.css';
import { chooseSlot } from './sheets';

const NAME = 'cvt_homeScreenTip';
const isRead = live(deviceMemory.get(NAME) === 'read');

const TIPS = {
  safari: {
    /** On Safari's own button. */
    sign: 'arrow-up-from-bracket',
    title: 'Play from your Home Screen',
    text: 'If you stay away for a week, Safari deletes your careers. On your Home Screen, they stay: tap Share, then “Add to Home Screen”.',
  },
  otherApp: {
    /** Not the dots of that app's menu: the game's own More button has them, too. */
    sign: 'arrow-up-right-from-square',
    title: 'Play in your browser',
    text: 'Careers that begin inside another app stay there. Open this page in your browser first.',
  },
};

/** Without careers there was nothing to move yet: players who have some later are told once more. */
function putAway(hasCareers: boolean): void {
  if (hasCareers) deviceMemory.set(NAME, 'read');
  isRead.set(true);
}

/**
 * Safari deletes what a site has stored if the player doesn't open it in a week of use. Only a page on the home screen is
 * safe from that, but it has a store of its own and begins empty. So has the page that another app shows.
 */
export function HomeScreenTip({ hasCareers }: { hasCareers: boolean }) {
  const place = isInOtherApp() ? 'otherApp' : isInSafariTab() ? 'safari' : null;
  if (useLive(isRead) || !place || persistence.isNative()) return null;
  const { sign, title, text } = TIPS[place];
  // A backup hardly ever gets out of another app.
  const canMove = hasCareers && place === 'safari';
  return (
    <section aria-labelledby="home-screen-tip" class={css.tip}>
      <span class={css.share}>
        <Icon name={sign} />
      </span>
      <div class="min-w-0 flex-1">
        <h2 id="home-screen-tip">{title}</h2>
        <p>{text}</p>
        {canMove && (
          <p>
            The ones you have don't come along by themselves. Export a backup of each and restore it there.
          </p>
        )}
        <div class={css.answers}>
          <button type="button" onClick={() => putAway(hasCareers)}>
            Got it
          </button>
          {canMove && (
            <button type="button" onClick={() => chooseSlot('backup')}>
              Export a backup
            </button>
          )}
        </div>
      </div>
    </section>
  );
}
