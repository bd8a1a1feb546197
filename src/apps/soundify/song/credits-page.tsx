/*
 * Lists the people behind one song, grouped into titled sections. The song is looked up by id,
 * allCredits supplies the sections, and each credit becomes a row with a name and role. A credit's
 * destination decides both whether its row can be tapped and whether it carries the "Following"
 * badge.
 */
import { inSense } from '../../../i18n/in-language';
import { goBack } from '../../../shell/router/path';
import { RowText } from '../../../ui/row-text';
import { ScreenHeader } from '../../../ui/screen-header';
import { follow } from '../way';
import { allCredits, artistsOf, type Credit } from './credits';
import { findSong } from './song-facts';

/** Everybody who worked on the song. */
export function CreditsPage({ id }: { id: number | string }) {
  const song = findSong(id);
  // An unknown id leaves the page empty, header included.
  if (!song) return null;
  // Sections are keyed by title, so two must not share one. Rows are keyed by position, which lets
  // the same name appear twice in a section.
  return (
    <div id="credits-overlay">
      <ScreenHeader title="Credits" closes onBack={goBack} />
      <div class="px-edge pb-8">
        <h2 dir="auto" class="break-words font-[780] text-[20px] leading-tight">
          {song.title}
        </h2>
        <p dir="auto" class="mt-1 text-ink-2 text-small">
          {artistsOf(song)}
        </p>
        {allCredits(song).map(({ title, credits }) => (
          <section key={title} class="mt-5">
            <h3 class="font-[740] text-[16px]">{title}</h3>
            {credits.map((credit, place) => (
              <CreditRow key={place} credit={credit} />
            ))}
          </section>
        ))}
      </div>
    </div>
  );
}

/** A name with its role. Artists can be tapped to open their page. */
export const CreditRow = ({ credit: { name, role, to } }: { credit: Credit }) => (
  <div class="relative flex min-h-14 items-center gap-3">
    <RowText onClick={to && (() => follow(to))}>
      <span dir="auto" class="block truncate font-[620] text-[15px]">
        {name}
      </span>
      <span class="block text-small opacity-70">{role}</span>
    </RowText>
    {to && (
      <span class="rounded-full border px-3 py-1 font-[700] text-[12px]">
        {inSense('Following', 'an account')}
      </span>
    )}
  </div>
);
