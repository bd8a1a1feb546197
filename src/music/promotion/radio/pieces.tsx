import type { ComponentChildren } from 'preact';
import type { Song } from '../../../core/record/song';
import type { RotationLevel } from '../../../core/record/song-promotion';
import { hostPicture } from '../../../data/pictures';
import type { RadioStation } from '../../../data/radio-stations';
import { closeModal } from '../../../shell/overlays/modal';
import { Avatar } from '../../../ui/avatar';
import { Figure } from '../../../ui/figure';
import { Icon } from '../../../ui/icon';
import { LongList } from '../../../ui/long-list';
import { MainButton } from '../../../ui/main-button';
import { PlainButton } from '../../../ui/plain-button';
import { ProgressRing } from '../../../ui/progress-ring';
import { SONG_ROWS } from '../../../ui/song-row';
import { WithInitials } from '../../../ui/with-initials';
import { OwnSong } from '../../catalog/own-song';
import { relationWith } from './hosts';
import { songsFor } from './on-air';
import css from './radio.module.css';

export const LEVEL_COLOURS: Record<RotationLevel, string> = {
  Heavy: 'var(--color-down)',
  Medium: '#facc15',
  Light: '#60a5fa',
};

interface FiguresProps {
  of: readonly (readonly [name: string, figure: string | number])[];
  /** Stands after them. */
  children?: ComponentChildren;
}

/** Three figures with their names, side by side on a card as wide as the page. */
export const Figures = ({ of, children }: FiguresProps) => (
  <dl class={`bar-text ${css.figures}`}>
    {of.map(([name, figure]) => (
      <div key={name} class="flex min-w-0 flex-col justify-between gap-1.5">
        <dt class="label tracking-[0.03em] [font-stretch:84%]">{name}</dt>
        <dd>
          <Figure size={20} class="fit-page">
            {figure}
          </Figure>
        </dd>
      </div>
    ))}
    {children}
  </dl>
);

/** The reach of a station, as bars. */
export const SignalBars = ({ lit, colour }: { lit: number; colour: string }) => (
  <span
    class={css.signal}
    style={{ background: `linear-gradient(90deg, ${colour} ${lit * 6 - 1}px, var(--color-track) 0)` }}
    aria-hidden="true"
  />
);

/** "PO" for DJ Porchlight. */
const initialsOf = ({ dj }: RadioStation): string => dj.replace('DJ ', '').slice(0, 2).toUpperCase();

/** The host's picture and initials. The ring shows how well they know the player. */
export const HostBadge = ({ station, size }: { station: RadioStation; size: number }) => (
  <WithInitials initials={initialsOf(station)} size={size}>
    <ProgressRing
      parts={[{ share: relationWith(station) / 100, colour: station.accent }]}
      size={size}
      thickness={3}
    >
      <Avatar name={station.dj} picture={hostPicture(station.id)} size={size - 10} />
    </ProgressRing>
  </WithInitials>
);

interface NoticeProps {
  icon: string;
  colour: string;
  title: string;
  /** The station whose host says so. */
  from?: RadioStation;
  children: ComponentChildren;
}

/** An icon with a title and a few words, and the face of whoever says them. */
export function Notice({ icon, colour, title, from, children }: NoticeProps) {
  return (
    <div class="text-center" style={{ '--tint': colour }}>
      {from ? (
        <span class="relative mt-2 inline-block">
          <HostBadge station={from} size={104} />
          <span class={css.sign}>
            <Icon name={icon} />
          </span>
        </span>
      ) : (
        <span class={css.badge}>
          <Icon name={icon} />
        </span>
      )}
      <h3 class="title mt-4 text-ink">{title}</h3>
      <div class="mx-auto mt-2 max-w-[290px] break-words text-balance text-[14px]">{children}</div>
    </div>
  );
}

interface SongsToPlayProps {
  station: RadioStation;
  icon: string;
  /** While the station hears nobody, no song can be tapped. */
  isClosed?: boolean;
  onPick: (song: Song) => void;
}

/** The songs that the station could play. A tap decides. */
export const SongsToPlay = ({ station, icon, isClosed, onPick }: SongsToPlayProps) => (
  <div class={`text-ink ${isClosed ? 'out-of-reach' : ''}`}>
    <LongList
      items={songsFor(station)}
      {...SONG_ROWS}
      above={150}
      keyOf={(song) => song.id}
      label="Songs"
      row={(song) => (
        <OwnSong
          song={song}
          line={`Quality: ${song.quality}%`}
          trailing={<Icon name={icon} class="px-2 text-ink-2" />}
          onClick={isClosed ? undefined : () => onPick(song)}
        />
      )}
    />
  </div>
);

/** Two buttons: no and yes. */
export const Decision = (props: { no: string; yes: string; onYes: () => void }) => (
  <div class="mt-5 grid grid-cols-[2fr_3fr] gap-2 text-ink">
    <PlainButton onClick={closeModal}>{props.no}</PlainButton>
    <MainButton onClick={props.onYes}>{props.yes}</MainButton>
  </div>
);

export const Continue = () => (
  <div class="mt-5 text-ink">
    <PlainButton onClick={closeModal}>Continue</PlainButton>
  </div>
);
