/*
 * Shows the countdown and pre-save count of one scheduled single. The song's scheduled week
 * becomes weeks left and then a sentence: week 12 seen from week 10 gives "Releases in 2 weeks". A
 * week that has passed reads "Releasing this week".
 */
import { formatCompact } from '../../../core/format';
import { isScheduled } from '../../../core/record/is-it-out';
import { state } from '../../../core/state';
import { songWith } from '../../../music/catalog/find';
import { useLeaveIfGone } from '../../../shell/phone/app-pages';
import { PageHeader } from '../pieces/page-header';
import { soundifyCountdown, soundifyScheduledWeek, weeksUntil } from './coming';
import css from './presaves.module.css';
import { SharePresave } from './share-presave';

/** The page of a single that isn't released yet. */
export function SinglePresavePage({ id }: { id: number }) {
  const found = songWith(id);
  // A song that is found but isn't scheduled is treated like a missing one, so the page shows
  // nothing once the single is out.
  const song = found && isScheduled(found) ? found : undefined;
  // Gets the filtered song, not the found one, and runs before the early return to keep the order
  // of hooks.
  useLeaveIfGone(song);
  if (!song) return null;
  return (
    <>
      <PageHeader title={song.title} look="cover" picture={song.coverArt} kicker="Upcoming single">
        <span dir="auto">{state.name}</span>
      </PageHeader>
      <div class="grid gap-3 px-edge">
        <div class={css.countdown}>
          <div>
            <p class="font-[740] text-(--app) text-[17px]">
              {soundifyCountdown(weeksUntil(soundifyScheduledWeek(song)))}
            </p>
            <p class="text-[13px] text-ink-2">Updates with game time.</p>
          </div>
        </div>
        <h2 class="mt-3 font-[800] text-[26px]">{formatCompact(song.preReleasePreSaves)} pre-saves</h2>
        <p class="text-ink-2">
          Your single is available to pre-save. Promotion brings interested listeners here; these pre-saves
          feed into release demand, not monthly listeners before the song is out.
        </p>
        <SharePresave title={song.title} />
      </div>
    </>
  );
}
