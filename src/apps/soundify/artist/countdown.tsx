/*
 * Draws a card for each coming release, with its cover, the time left, its title and its kind. The
 * list comes from comingReleases, and a tap follows the link that the release carries. The week of
 * release goes through weeksUntil and then soundifyCountdown to become the text on the card.
 */
import { Cover } from '../../../ui/cover';
import { Icon } from '../../../ui/icon';
import { RowText } from '../../../ui/row-text';
import { Heading } from '../pieces/shelf';
import { type Coming, comingCover, comingReleases, soundifyCountdown, weeksUntil } from '../presaves/coming';
import { follow } from '../way';
import css from './artist.module.css';

/** The next release, and how long it will take. */
export function Countdown() {
  const releases = comingReleases();
  // Without this, the heading would stand above an empty section.
  if (releases.length === 0) return null;
  return (
    <section>
      <Heading>Release Countdown</Heading>
      <div class="grid gap-2 px-edge">
        {releases.map((release) => (
          <div key={release.work.id} class={css.coming}>
            <Cover src={comingCover(release)} size={76} radius={4} />
            <RowText onClick={() => follow(release.to)}>
              <span class="flex items-center gap-1.5 font-[700] text-(--app) text-[12px]">
                <Icon name="far fa-calendar" />
                {soundifyCountdown(weeksUntil(release.week))}
              </span>
              <span dir="auto" class="mt-0.5 block truncate font-[700] text-[16px]">
                {release.work.title}
              </span>
              <span class="block truncate text-ink-2 text-small">Upcoming {kindOf(release)}</span>
            </RowText>
          </div>
        ))}
      </div>
    </section>
  );
}

/**
 * An album without a type, or with an empty one, is called "Album". A song is called "Single".
 */
const kindOf = ({ isAlbum, work }: Coming): string =>
  isAlbum ? work.albumMeta.albumType || 'Album' : 'Single';
