/*
 * Shows how a song that isn't out can be released: a card for a scheduled release, then a button
 * for each entry from releaseActions. An entry without a `run` function still appears, as a
 * disabled button.
 */
import { isScheduled } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import { MainButton } from '../../ui/main-button';
import { PlainButton } from '../../ui/plain-button';
import { whatHolds } from '../release/held';
import { cvtScheduledReleaseLabel } from '../release/release-date';
import { releaseActions } from './release-actions';

/** The last thing on the page of a song that isn't out: how it comes out. */
export function ReleaseSection({ song }: { song: Song }) {
  const actions = releaseActions(song);
  // Without actions nothing is drawn, not even the card of a scheduled release.
  if (actions.length === 0) return null;
  // For a song that isn't scheduled this is false, and whatHolds isn't called.
  const held = isScheduled(song) && whatHolds(song);
  return (
    <section class="mt-8 grid gap-2">
      {isScheduled(song) && (
        <div class="card">
          <p class="label">Scheduled release</p>
          <b class="title mt-1.5 block text-[18px]">{cvtScheduledReleaseLabel(song)}</b>
          {held && <p class="small mt-1 text-down">Held back: {held}.</p>}
        </div>
      )}
      {actions.map(({ name, run, isMain }) => {
        // The capital letter matters: JSX would take a lower-case name for an HTML element.
        const Button = isMain ? MainButton : PlainButton;
        return (
          <Button key={name} disabled={!run} onClick={() => run?.()}>
            {name}
          </Button>
        );
      })}
    </section>
  );
}
