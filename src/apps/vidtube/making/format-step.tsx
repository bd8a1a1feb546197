/*
 * Draws the first step of the video creator from the draft that it gets as props, and keeps no
 * state of its own. Choices go back through setSong and setFormat, so a change shows once the
 * draft is drawn again. The track row opens a sheet with the songs, while the format buttons ask
 * lockOf whether the current song allows them. A locked button can still be tapped, and then
 * explains itself in a toast.
 */
import { formatMoney } from '../../../core/format';
import { showToast } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import { VIDEO_FORMATS, type VideoFormatKey, videoFormat } from '../../../data/video-formats';
import { inLanguage } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { projectWith } from '../../../music/catalog/find';
import { SongToPick } from '../../../music/catalog/pick-song';
import { isFilmed } from '../../../music/catalog/song-videos';
import { closeBottomSheet, openSheet } from '../../../shell/overlays/sheet';
import { Icon } from '../../../ui/icon';
import { LongList } from '../../../ui/long-list';
import { RowText } from '../../../ui/row-text';
import { SONG_ROWS } from '../../../ui/song-row';
import { VideoThumb } from '../pieces/video-thumb';
import look from '../vidtube.module.css';
import { isTooEarly, type StepProps, setFormat, setSong, songsToFilm } from './draft';
import css from './making.module.css';

/**
 * Object.entries types its keys as plain strings. The cast brings back VideoFormatKey, which
 * lockOf and setFormat need. Buttons appear in the order of the table.
 */
const FORMATS = Object.entries(VIDEO_FORMATS) as [VideoFormatKey, (typeof VIDEO_FORMATS)[VideoFormatKey]][];

/** Step 1: the song and the format. */
export function FormatStep({ video, song }: StepProps) {
  const album = video.projectId === null ? undefined : projectWith(video.projectId);
  // With nothing to film, the row gets no click handler and no chevron, so it can't open an empty
  // list.
  const canChoose = songsToFilm().length > 0;
  return (
    <>
      <h2 class="label mt-1 mb-2.5">Select Audio Track</h2>
      <div class={css.track}>
        <VideoThumb
          video={{ ...video, videoType: video.type, cover: video.cover || song.coverArt }}
          hasNoTime
          class={css.small}
        />
        <RowText
          onClick={
            canChoose ? () => openSheet('Select Audio Track', SongList, { chosen: song.id }) : undefined
          }
        >
          <span dir="auto" class="line-clamp-2 break-words font-[680] leading-[1.2]">
            {song.title}
          </span>
          <span class="small mt-0.5 line-clamp-2">
            {album
              ? sentence`${inLanguage(videoFormat(video.type)?.name ?? '')} for “${<bdi>{album.title}</bdi>}”`
              : videoFormat(video.type)?.name}
          </span>
        </RowText>
        {canChoose && <Icon name="chevron-down" class="text-ink-3" />}
      </div>
      <h2 class="label mt-6 mb-3">Video Format</h2>
      <div class={css.formats}>
        {FORMATS.map(([key, { name, icon, cost }]) => {
          // Worked out again for each format on every render, because another song can lock or
          // free a format.
          const lock = lockOf(key, song);
          // The draft's own format can be locked for this song. It then shows the lock and isn't
          // marked as pressed.
          const isOn = key === video.type && !lock;
          return (
            <button
              key={key}
              type="button"
              aria-pressed={isOn}
              class={`${css.format} ${lock ? 'out-of-reach' : ''}`}
              onClick={() => (lock ? showToast(lock.title, lock.why, 'error') : setFormat(key))}
            >
              <Icon name={lock ? 'lock' : icon} class={css.sign} />
              <span class="mt-auto block pt-3 font-[680] leading-[1.15]">{name}</span>
              <span class="small mt-1 block">{lock?.line ?? (cost ? formatMoney(cost) : 'Free')}</span>
            </button>
          );
        })}
      </div>
    </>
  );
}

/** The reason why this format can't be chosen for the song, or null. */
function lockOf(
  key: VideoFormatKey,
  song: StepProps['song'],
): { line: string; title: string; why: string } | null {
  // Comes before the check for an existing video, so a format that is locked for both reasons
  // tells the player to release the song.
  if (isTooEarly(song, key)) {
    return {
      line: 'Release song first',
      title: 'Not Out Yet',
      why: sentence`Release “${song.title}” first. Until then it can have a teaser, a vlog or a look behind the scenes.`,
    };
  }
  if (!isFilmed(song, key)) return null;
  return {
    line: 'Already made',
    title: 'Already Made',
    why:
      key === 'music_video'
        ? 'Music video already exists for this song.'
        : 'This video type already exists for this song.',
  };
}

/**
 * The chosen id is the one from when the sheet was opened. It can't go stale, because a pick
 * closes the sheet.
 */
const SongList = ({ chosen }: { chosen: Song['id'] }) => (
  <div class={look.inside}>
    <LongList
      items={songsToFilm()}
      {...SONG_ROWS}
      keyOf={({ id }) => id}
      row={(song) => (
        <SongToPick
          song={song}
          chosen={song.id === chosen}
          line={song.artist}
          onClick={() => {
            // May change more than the song: an unreleased one turns a music video into a teaser,
            // while a chosen thumbnail stays.
            setSong(song);
            closeBottomSheet();
          }}
        />
      )}
    />
  </div>
);
