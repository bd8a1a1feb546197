/*
 * Shows the streams of one song as a card, for all services together or for a single one, and
 * offers it for export. The chosen service is kept in snapshotPlatform rather than in the
 * component: a chip sets it, and the view reads it through useLive. Card takes its contents from
 * songSnapshot and its colour, growth and handle from the module that draws the exported picture,
 * so a change there affects both.
 */
import { formatNumber } from '../../../core/format';
import { open } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import { asNamed } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { cardHandle, growthOn, panelColour } from '../../../imaging/cards/song-card';
import { Chip } from '../../../ui/chip';
import { Cover } from '../../../ui/cover';
import { EmptyState } from '../../../ui/empty-state';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import { Page } from '../../../ui/page';
import { useLive } from '../../../ui/use-live';
import { songWith } from '../../catalog/find';
import { SNAPSHOT_PLATFORMS, type SnapshotPlatform, snapshotPlatform } from './snapshot';
import css from './snapshot-view.module.css';
import { songSnapshot } from './song-snapshot';

/**
 * Gives the chips their look and, for the chosen service, the card its colour and the icon at its
 * foot. The Record type demands an entry for every key in SNAPSHOT_PLATFORMS.
 */
const BRANDS: Record<SnapshotPlatform, { icon: string; colour: string }> = {
  total: { icon: 'chart-simple', colour: '#f9c8cd' },
  spotify: { icon: 'headphones', colour: '#1db954' },
  apple: { icon: 'music', colour: '#fc3c44' },
  soundcloud: { icon: 'cloud', colour: '#ff7a00' },
  pulse: { icon: 'wave-square', colour: '#00f2ea' },
  tidal: { icon: 'gem', colour: '#38bdf8' },
};

/** The streams of a song as a picture that the player can share. */
export function SnapshotView({ id }: { id: number }) {
  // This one value marks the active chip, fills the card and goes along with the export, so the
  // three can't disagree.
  const platform = useLive(snapshotPlatform);
  // openSingleSnapshot refuses a missing song, but the view looks it up by itself and falls back
  // to an empty state if the id leads nowhere.
  const song = songWith(id);
  // The export is given the id and the service, not the finished card; shareSong finds the song
  // again and builds its own. The button stands inside the branch for a song that was found, while
  // the chips are drawn in either case.
  return (
    <Page title="Single Snapshot">
      <div class="side-scroll">
        {SNAPSHOT_PLATFORMS.map(({ key, name }) => (
          <Chip key={key} isOn={key === platform} onClick={() => snapshotPlatform.set(key)}>
            <span style={{ color: BRANDS[key].colour }}>
              <Icon name={BRANDS[key].icon} />
            </span>{' '}
            {name}
          </Chip>
        ))}
      </div>
      {song ? (
        <>
          <Card song={song} platform={platform} />
          <div class="mt-4">
            <MainButton onClick={() => open('shareSong', { id, platform })}>
              <Icon name="download" /> EXPORT IMAGE
            </MainButton>
          </div>
          <p class="small mt-3 text-center">Corvanta Sim</p>
        </>
      ) : (
        <EmptyState icon="music" title="Song not found." />
      )}
    </Page>
  );
}

/** The same as in the exported picture, in letters that can be read on a phone. */
function Card({ song, platform }: { song: Song; platform: SnapshotPlatform }) {
  // Has to be called with the chosen service, as shareSong does, or the card would differ from the
  // picture it stands for.
  const card = songSnapshot(song, platform);
  // Cover and title may be empty: a note then takes the place of the picture, and "Untitled" that
  // of the name.
  const { title, artist, cover, isExplicit, released, thisWeek, change, lifetime } = card;
  const { icon, colour } = BRANDS[platform];
  // The background follows the genre and stays the same when another service is chosen; `colour`
  // follows the service. Both go to the stylesheet as custom properties.
  const panel = panelColour(card.genre);
  // Title and artist have `dir="auto"`, so each runs in the direction of its own script. A change
  // of exactly 0 gets the upward arrow, as the test at the foot is `>= 0`.
  return (
    <article class={css.card} style={{ '--panel': panel, '--service': colour }}>
      <div class={css.picture}>
        {cover ? <Cover src={cover} size="100%" radius={0} /> : <span class={css.note}>🎵</span>}
        {isExplicit && (
          <p class={css.explicit}>
            <b>PARENTAL ADVISORY</b>
            <span>EXPLICIT CONTENT</span>
          </p>
        )}
      </div>
      <div class={css.figures}>
        <p class="flex items-baseline justify-between gap-3 font-[700] text-small">
          <span class="uppercase tracking-[0.08em]">Song</span>
          <span>{released}</span>
        </p>
        <h2 dir="auto" class="figure mt-2.5 line-clamp-2 break-words text-[26px] leading-[1.08]">
          {title || 'Untitled'}
        </h2>
        <p dir="auto" class="mt-1 truncate font-[620]">
          {artist}
        </p>
        <p class="mt-4 flex flex-wrap items-center gap-x-3 gap-y-1">
          <b class={`figure ${css.week}`}>{formatNumber(thisWeek)}</b>
          <b class="text-[17px]">{growthOn(card)}</b>
        </p>
        <p class={css.caption}>This week</p>
        <p class="figure mt-3 break-words text-[26px]">{formatNumber(lifetime)}</p>
        <p class={css.caption}>Lifetime streams</p>
        <footer class="mt-4 flex items-center gap-3 border-white/25 border-t pt-3">
          <Icon name={icon} class="text-[18px]" />
          <div class="min-w-0 flex-1">
            <b class="block">{sentence`${card.platform} Snapshot`}</b>
            <span class="block truncate text-small text-white/90">
              {sentence`Layout by: @${asNamed(cardHandle(artist))}`}
            </span>
          </div>
          <Icon name={change >= 0 ? 'arrow-trend-up' : 'arrow-trend-down'} class="text-[22px]" />
        </footer>
      </div>
    </article>
  );
}
