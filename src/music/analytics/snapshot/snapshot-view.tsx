import { formatNumber } from '../../../core/format';
import { open } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import { sentence } from '../../../i18n/sentence';
import { PaintedCard } from '../../../imaging/cards/painted-card';
import {
  growthOn,
  type ServiceLook,
  SONG_CARD_SIZE,
  songCardPainter,
} from '../../../imaging/cards/song-card';
import { Chip } from '../../../ui/chip';
import { EmptyState } from '../../../ui/empty-state';
import { FigureTile } from '../../../ui/figure-tile';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import { ScreenHeader } from '../../../ui/screen-header';
import { useLive } from '../../../ui/use-live';
import { songWith } from '../../catalog/find';
import { SNAPSHOT_PLATFORMS, type SnapshotPlatform, snapshotPlatform } from './snapshot';
import { songSnapshot } from './song-snapshot';

/** `sign` stands for the icon in the picture. */
const BRANDS: Record<SnapshotPlatform, ServiceLook & { icon: string }> = {
  total: { icon: 'chart-simple', colour: '#f9c8cd', sign: '📊' },
  spotify: { icon: 'headphones', colour: '#1db954', sign: '🎧' },
  apple: { icon: 'music', colour: '#fc3c44', sign: '🎵' },
  soundcloud: { icon: 'cloud', colour: '#ff7a00', sign: '☁️' },
  pulse: { icon: 'wave-square', colour: '#00f2ea', sign: '〰️' },
  tidal: { icon: 'gem', colour: '#38bdf8', sign: '💎' },
};

/** The streams of a song as a picture that the player can share. */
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
              <MainButton onClick={() => open('shareSong', { id, platform })}>
                <Icon name="download" /> EXPORT IMAGE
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

/** The picture has small print on a phone, so its figures stand below it, too. */
function Card({ song, platform }: { song: Song; platform: SnapshotPlatform }) {
  const card = songSnapshot(song, platform);
  return (
    <>
      <PaintedCard
        size={SONG_CARD_SIZE}
        painter={() => songCardPainter(card, BRANDS[platform])}
        contents={[card]}
        label={sentence`The streams of ${card.title}`}
        class="mt-3 block rounded-tile"
      />
      <div class="mt-2 grid grid-cols-2 gap-2">
        <FigureTile label="This week" figure={formatNumber(card.thisWeek)} note={growthOn(card)} />
        <FigureTile label="Lifetime streams" figure={formatNumber(card.lifetime)} note={card.platform} />
      </div>
    </>
  );
}
