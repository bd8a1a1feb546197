/*
 * Shows everybody credited on one song in a sheet, grouped by kind of work. The sheet is opened
 * with only an id, so the song is looked up again when the sheet is drawn. The sections come ready
 * from allCredits, and each of their entries becomes a row that may lead to an artist's page.
 */
import { closeBottomSheet, openSheet } from '../../../shell/overlays/sheet';
import { Icon } from '../../../ui/icon';
import { RowText } from '../../../ui/row-text';
import look from '../soundify.module.css';
import { follow } from '../way';
import { allCredits, artistsOf, type Credit } from './credits';
import { findSong } from './song-facts';

export const showSongCredits = (id: number | string): void => openSheet('Credits', CreditsSheet, { id });

function CreditsSheet({ id }: { id: number | string }) {
  const song = findSong(id);
  // An id that fits no song leaves the sheet empty.
  if (!song) return null;
  return (
    <div id="credits-overlay" class={look.look}>
      <h3 dir="auto" class="break-words font-[780] text-[20px] leading-tight">
        {song.title}
      </h3>
      <p dir="auto" class="mt-1 text-ink-2 text-small">
        {artistsOf(song)}
      </p>
      {allCredits(song).map(({ title, credits }) => (
        <section key={title} class="mt-5">
          <h4 class="font-[740] text-[16px]">{title}</h4>
          {credits.map((credit, place) => (
            <CreditRow key={place} credit={credit} />
          ))}
        </section>
      ))}
    </div>
  );
}

/** A name with its role. Artists can be tapped to open their page. */
export function CreditRow({ credit: { name, role, to } }: { credit: Credit }) {
  // Stays undefined for a credit without a destination, so its row gets no click handler and no
  // chevron.
  const go =
    to &&
    (() => {
      // The sheet closes first, so that the artist's page doesn't open behind it.
      closeBottomSheet();
      follow(to);
    });
  return (
    <div class="relative flex min-h-14 items-center gap-3">
      <RowText onClick={go}>
        <span dir="auto" class="block truncate font-[620] text-[15px]">
          {name}
        </span>
        <span class="block text-small opacity-70">{role}</span>
      </RowText>
      {to && <Icon name="chevron-right" class="text-small opacity-70" />}
    </div>
  );
}
