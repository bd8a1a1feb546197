/*
 * Shows the player's releases under a row of filter pills. A pill sets soundifyFilter, useLive
 * draws the page again, and releaseList picks and sorts the rows anew.
 */
import { cvtGameReleaseYear } from '../../../music/release/release-date';
import { useTopOf } from '../../../shell/phone/app-pages';
import { goBack } from '../../../shell/router/path';
import { LongList } from '../../../ui/long-list';
import { BarButton } from '../../../ui/picture-bar';
import { useLive } from '../../../ui/use-live';
import { PillButton } from '../pieces/buttons';
import { Heading } from '../pieces/shelf';
import css from './artist.module.css';
import { FILTERS, kindOf, releaseList, soundifyFilter } from './release-list';
import { RELEASE_HEIGHT, ReleaseRow } from './release-row';

export function ReleasesPage() {
  // FILTERS has no pill for 'all'. Pressing the pill that is on sets it: with 'ep' on, a second
  // press on EP brings back the whole list.
  const filter = useLive(soundifyFilter);
  const releases = releaseList(filter);
  // The filter is also the key of LongList, so Preact builds a new list for each filter and keeps
  // no state of the old one. Its rowHeight must stay equal to the least height in ReleaseRow, 84
  // pixels.
  useTopOf(filter);
  return (
    <div class={css.releases}>
      <div class={css.filters}>
        <BarButton label="Close discography" icon="xmark" onClick={goBack} />
        <div class={css.pills}>
          {FILTERS.map(([name, label]) => (
            <PillButton
              key={name}
              isOn={filter === name}
              onClick={() => soundifyFilter.set(filter === name ? 'all' : name)}
            >
              {label}
            </PillButton>
          ))}
        </div>
      </div>
      <Heading>Releases</Heading>
      {releases.length === 0 && <p class="px-edge text-ink-2">Nothing released here yet.</p>}
      <LongList
        key={filter}
        items={releases}
        rowHeight={RELEASE_HEIGHT}
        keyOf={({ work }) => work.id}
        label="Releases"
        row={(release) => (
          <ReleaseRow release={release} line={`${kindOf(release)} · ${cvtGameReleaseYear(release.work)}`} />
        )}
      />
    </div>
  );
}
