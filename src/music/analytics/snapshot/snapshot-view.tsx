import { formatNumber, withSign } from '../../../core/format';
import { open } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import { handleOf, panelColour } from '../../../imaging/cards/song-card';
import { Chip } from '../../../ui/chip';
import { EmptyState } from '../../../ui/empty-state';
import { Figure } from '../../../ui/figure';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import { ScreenHeader } from '../../../ui/screen-header';
import { useLive } from '../../../ui/use-live';
import { songWith } from '../../catalog/find';
import { SNAPSHOT_PLATFORMS, type SnapshotPlatform } from './platform-totals';
import { shownSnapshot, snapshotPlatform } from './snapshot';
import css from './snapshot.module.css';

const BRANDS: Record<SnapshotPlatform, { icon: string; colour: string }> = {
  total: { icon: 'chart-simple', colour: '#f9c8cd' },
  spotify: { icon: 'headphones', colour: '#1db954' },
  apple: { icon: 'music', colour: '#fc3c44' },
  soundcloud: { icon: 'cloud', colour: '#ff7a00' },
  pulse: { icon: 'wave-square', colour: '#00f2ea' },
  tidal: { icon: 'gem', colour: '#38bdf8' },
};

/** A preview of the picture that the player can share. */
export function SnapshotView({ id }: { id: number }) {
  const platform = useLive(snapshotPlatform);
  const song = songWith(id);
  return (
    <div class="flex h-full flex-col bg-night">
      <ScreenHeader title="Single Snapshot" />
      <div class="custom-scroll min-h-0 flex-1 px-edge">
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
              <MainButton icon="download" onClick={() => open('shareSong', { id, platform })}>
                EXPORT IMAGE
              </MainButton>
            </div>
            <p class="small mt-3 text-center">Corvanta Sim</p>
          </>
        ) : (
          <EmptyState icon="music" title="Song not found." />
        )}
      </div>
    </div>
  );
}

function Card({ song, platform }: { song: Song; platform: SnapshotPlatform }) {
  const card = shownSnapshot(song, platform);
  const { title, artist, cover, genre, isExplicit, released, thisWeek, change, lifetime } = card;
  const { icon, colour } = BRANDS[platform];
  return (
    <article class={css.card} style={{ '--panel': panelColour(genre), '--brand': colour }}>
      <div class={css.cover}>
        {cover ? <img src={cover} alt="" /> : '🎵'}
        {isExplicit && (
          <p class={css.advisory}>
            <b>PARENTAL ADVISORY</b>
            EXPLICIT CONTENT
          </p>
        )}
      </div>
      <div class={css.panel}>
        <p class={`label ${css.line}`}>
          <span>SONG</span>
          <span>{released}</span>
        </p>
        <h2 dir="auto" class="title mt-2 line-clamp-4 break-words text-[24px]">
          {title || 'Untitled'}
        </h2>
        <p dir="auto" class="truncate font-[620]">
          {artist}
        </p>
        <div class="mt-5 flex items-baseline gap-3">
          <Figure size={38} class="flex-1">
            {formatNumber(thisWeek)}
          </Figure>
          <b class={css.change}>{withSign(change, (percent) => percent.toFixed(2))}%</b>
        </div>
        <p class={`label mt-1.5 ${css.caption}`}>THIS WEEK</p>
        <Figure size={26} class="mt-4">
          {formatNumber(lifetime)}
        </Figure>
        <p class={`label mt-1.5 ${css.caption}`}>LIFETIME STREAMS</p>
        <footer class={css.footer}>
          <span class={css.brand}>
            <Icon name={icon} />
          </span>
          <p class="min-w-0 flex-1">
            <span class="block">
              {SNAPSHOT_PLATFORMS.find(({ key }) => key === platform)?.name}
              <b>Snapshot</b>
            </span>
            <span class="block truncate text-small">Layout by: @{handleOf(artist)}</span>
          </p>
          <Icon name={change >= 0 ? 'arrow-trend-up' : 'arrow-trend-down'} />
        </footer>
      </div>
    </article>
  );
}
