import { useState } from 'preact/hooks';
import { chanceText } from '../../../common/likely';
import { inOneLine } from '../../../common/price';
import { energyCost } from '../../../core/energy';
import { formatCompact } from '../../../core/format';
import { showToast } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import { whyNot } from '../../../core/refusal';
import type { SoundifyPlaylist } from '../../../data/soundify-playlists.data';
import { sentence } from '../../../i18n/sentence';
import { bestOf } from '../../../music/catalog/pick-song';
import { closeModal, showChoices } from '../../../shell/overlays/modal';
import { liftFrom } from '../../../sim/model/playlist-placements';
import { Cover } from '../../../ui/cover';
import { Icon } from '../../../ui/icon';
import { LongList } from '../../../ui/long-list';
import { PlainButton } from '../../../ui/plain-button';
import { Tick } from '../../../ui/tick';
import { editorialCover } from '../pieces/designed-art';
import { GreenButton } from '../pieces/green-button';
import { TRACK_HEIGHT, TrackRow } from '../pieces/track-row';
import look from '../soundify.module.css';
import css from './editorial.module.css';
import { gradeOf } from './editorial-playlist';
import { chanceOn, checkPitch, PITCH, pitchableSongs, submitPitch } from './pitch';

/** Without a song, the best one is selected. */
export function pitchSongModal(playlist: SoundifyPlaylist, song?: Song): void {
  const songs = pitchableSongs(playlist);
  if (songs.length > 0) showChoices(`Pitch to ${playlist.name}`, PitchCard, { playlist, songs, wish: song });
  else showToast('Error', 'No new or recent songs to pitch!', 'error');
}

interface PitchCardProps {
  playlist: SoundifyPlaylist;
  songs: readonly Song[];
  wish?: Song;
}

function PitchCard({ playlist, songs, wish }: PitchCardProps) {
  const [song, choose] = useState(wish ?? bestOf(songs)!);
  const chance = chanceOn(playlist, song);
  const lift = liftFrom(playlist, song);
  // A sure no isn't what a bright button should lead to.
  const PitchButton = chance > 0 ? GreenButton : PlainButton;
  const pitch = () => {
    closeModal();
    submitPitch(playlist, song.id);
  };
  return (
    <div class={`text-ink ${look.look}`}>
      <div class="flex items-center gap-3">
        <Cover src={editorialCover(playlist.id)} size={64} radius={6} />
        <p class="min-w-0 text-[14px] text-ink-2 leading-snug">{playlist.desc}</p>
      </div>
      <dl class={css.terms}>
        <div>
          <dt>Standards</dt>
          <dd style={{ color: gradeOf(playlist).colour }}>{playlist.difficulty}/100</dd>
        </div>
        {energyCost(PITCH.energy) > 0 && (
          <div>
            <dt>Energy Cost</dt>
            <dd>
              {PITCH.energy} <Icon name="bolt" class="text-[15px] text-gold" />
            </dd>
          </div>
        )}
      </dl>
      <p class="mb-1 font-[620] text-small">Pick a track to pitch</p>
      <div class="-mx-edge">
        <LongList
          items={songs}
          rowHeight={TRACK_HEIGHT}
          label="Songs to pitch"
          row={(each) => (
            <TrackRow
              title={each.title}
              line={`${each.quality}% Quality`}
              cover={each.coverArt}
              trailing={<Tick isOn={each === song} />}
              onClick={() => choose(each)}
            />
          )}
        />
      </div>
      <div class="sheet-dock">
        {chance > 0 && <Lift weekly={lift.boostWeekly} weeks={lift.boostWeeksTotal} />}
        <PitchButton obstacle={whyNot(checkPitch)} onClick={pitch}>
          {inOneLine('Pitch this song', chanceText(chance))}
        </PitchButton>
      </div>
    </div>
  );
}

export function Lift({ weekly, weeks }: { weekly: number; weeks: number }) {
  const lift = <b>+{formatCompact(weekly)}/week</b>;
  return (
    <p class={css.lift}>
      {weeks === 1
        ? sentence`Up to ${lift} discovery for 1 week while featured`
        : sentence`Up to ${lift} discovery for ${weeks} weeks while featured`}
    </p>
  );
}
